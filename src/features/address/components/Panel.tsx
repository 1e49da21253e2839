import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer } from '@/components';
import { colorsRaw, spacing } from '@/theme';

/** Fills the rest of a scroll view, with its buttons at the bottom. */
export const Panel = ({ children, buttons }: { children: ReactNode; buttons: ReactNode }) => (
  <View style={styles.panel}>
    <KsUiContainer style={styles.inset}>{children}</KsUiContainer>
    <KsUiContainer style={[styles.inset, styles.buttons]}>{buttons}</KsUiContainer>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spacing['ks-spacing-medium'],
    paddingVertical: spacing['ks-spacing-small'],
    backgroundColor: colorsRaw['ks-white'],
  },
  inset: { paddingHorizontal: spacing['ks-spacing-small'] },
  buttons: { gap: spacing['ks-spacing-small'] },
});
