import { StyleSheet } from 'react-native';

import { colorsRaw, spacing } from '@/theme';

export const contactStyles = StyleSheet.create({
  panels: { gap: spacing['ks-spacing-xsmall'] },
  panel: { backgroundColor: colorsRaw['ks-white'], paddingHorizontal: spacing['ks-spacing-small'] },
  tileRow: { flexDirection: 'row', paddingHorizontal: spacing['ks-spacing-xsmall'] },
  tile: { paddingHorizontal: spacing['ks-spacing-xxsmall'], paddingBottom: spacing['ks-spacing-small'] },
});
