import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';

/** Two buttons, one above the other or side by side at equal width. */
export const ButtonPair = ({ isRow, children }: { isRow: boolean; children: ReactNode }) => (
  <View style={[styles.pair, isRow && styles.row]}>
    {Children.map(children, (button) => (
      <View style={isRow && styles.half}>{button}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  pair: { gap: spacing['ks-spacing-small'] },
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
});
