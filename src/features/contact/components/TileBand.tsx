import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer } from '@/components';
import { colors, colorsRaw, rem } from '@/theme';

/** The background of a row of tiles: the page header continues behind their top, and the white panel behind the rest. */
export const TileBand = ({ children }: { children: ReactNode }) => (
  <View style={{ minHeight: height }}>
    <View style={StyleSheet.absoluteFill}>
      <View style={styles.band} />
      <KsUiContainer style={styles.panel} />
    </View>
    {children}
  </View>
);

const height = rem(4.8);

const styles = StyleSheet.create({
  band: { height, backgroundColor: colors['ks-accent-color'] },
  panel: { flex: 1, backgroundColor: colorsRaw['ks-white'] },
});
