import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { tID } from '@/shared/testId';

export type GridProps = {
  modStacked?: boolean;
  modCenter?: boolean;
  modEnd?: boolean;
  modVCenter?: boolean;
  modVBottom?: boolean;
  modReversed?: boolean;
  testID?: string;
  children?: ReactNode;
};

/** A row of wrapping columns. Of two conflicting props, the one declared later wins. */
export const Grid = ({ testID, children, ...mods }: GridProps) => (
  <View
    style={[
      styles.row,
      mods.modStacked && styles.stacked,
      mods.modCenter && styles.center,
      mods.modEnd && styles.end,
      mods.modVCenter && styles.vCenter,
      mods.modVBottom && styles.vBottom,
      mods.modReversed && styles.reversed,
    ]}
    {...tID('grid', { testID })}
  >
    {children}
  </View>
);

type FormGridProps = {
  modIsStacked?: boolean;
  modIsCenter?: boolean;
  modIsVCenter?: boolean;
  children?: ReactNode;
};

export const FormGrid = ({ modIsStacked, modIsCenter, modIsVCenter, children }: FormGridProps) => (
  <Grid modStacked={modIsStacked} modCenter={modIsCenter} modVCenter={modIsVCenter}>
    {children}
  </Grid>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  stacked: { flexDirection: 'column' },
  center: { justifyContent: 'center' },
  end: { justifyContent: 'flex-end' },
  vCenter: { alignItems: 'center' },
  vBottom: { alignItems: 'flex-end' },
  reversed: { flexDirection: 'row-reverse' },
});
