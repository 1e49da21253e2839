import { StyleSheet } from 'react-native';

import { colorsRaw, spacing } from '@/theme';

/** The white blocks that the grey sport pages are made of. */
export const blockStyles = StyleSheet.create({
  plain: { backgroundColor: colorsRaw['ks-white'] },
  padded: { padding: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-white'] },
  inset: { paddingHorizontal: spacing['ks-spacing-small'] },
});
