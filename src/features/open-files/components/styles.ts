import { StyleSheet } from 'react-native';

import { colorsRaw, spacing } from '@/theme';

export const styles = StyleSheet.create({
  panel: { flexGrow: 1, backgroundColor: colorsRaw['ks-white'] },
  rows: { paddingTop: 0 },
  row: { paddingHorizontal: spacing['ks-spacing-small'] },
  grey: { backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  padded: { padding: spacing['ks-spacing-small'] },
  loader: { padding: spacing['ks-spacing-medium'] },
});
