import { StyleSheet } from 'react-native';

import { colors, colorsRaw, rem, spacing } from '@/theme';

export const contactStyles = StyleSheet.create({
  panels: { gap: spacing['ks-spacing-xsmall'] },
  panel: { backgroundColor: colorsRaw['ks-white'], paddingHorizontal: spacing['ks-spacing-small'] },
  /** Continues the page header behind the upper part of the tiles. */
  band: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: rem(4.8),
    backgroundColor: colors['ks-accent-color'],
  },
  tiles: { minHeight: rem(4.8), backgroundColor: colorsRaw['ks-white'] },
  tileRow: { flexDirection: 'row', paddingHorizontal: spacing['ks-spacing-xsmall'] },
  tile: { paddingHorizontal: spacing['ks-spacing-xxsmall'], paddingBottom: spacing['ks-spacing-small'] },
});
