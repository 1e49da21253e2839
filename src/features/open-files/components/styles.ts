import { StyleSheet } from 'react-native';

import { colorsRaw, spacing } from '@/theme';

export const styles = StyleSheet.create({
  panel: { flexGrow: 1, backgroundColor: colorsRaw['ks-white'] },
  padded: { padding: spacing['ks-spacing-small'] },
  loader: { padding: spacing['ks-spacing-medium'] },
});
