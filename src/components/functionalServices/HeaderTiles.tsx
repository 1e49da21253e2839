import { StyleSheet, View } from 'react-native';

import { KsUiTileCarousel } from '@/kit/second';
import type { CarouselTile } from '@/kit/tileCarousel/TileCarousel';
import { colors } from '@/theme';

/** A row of tiles right below a page header, whose colour continues behind their upper half. */
export const HeaderTiles = ({ tiles }: { tiles: CarouselTile[] }) => (
  <View>
    <View style={styles.band} />
    <KsUiTileCarousel tiles={tiles} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    // Overlaps the header's edge, to avoid a hairline gap.
    top: -1,
    left: 0,
    right: 0,
    height: '50%',
    backgroundColor: colors['ks-accent-color'],
  },
});
