import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/kit/carousel/Carousel';
import { InfoTilePressable, type InfoTileProps } from '@/kit/infoTile/InfoTile';
import { useColumnInset } from '@/kit/layout/Container';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { rem, spacing } from '@/theme';

export type CarouselTile = Pick<
  InfoTileProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'iconName' | 'onPress'
> & { title: string };

/** A horizontally scrolling row of tiles, each with an icon and a title. */
export function TileCarousel({ tiles, testID }: { tiles: CarouselTile[]; testID?: string }) {
  const width = rem(13) * Math.max(1, useFontSizeMultiplier());
  // On a wide screen, aligns the first tile with the content column.
  const besideColumn = useColumnInset();
  /** A tenant's links can share a title, so duplicates fall back to their index. */
  const keyOf = ({ title }: CarouselTile, index: number) =>
    title && tiles.findIndex((tile) => tile.title === title) === index ? title : index;
  return (
    <Carousel
      items={tiles}
      itemWidth={width}
      // Tiles can be inserted during a press, so they need stable keys.
      keyExtractor={keyOf}
      contentStyle={{ paddingHorizontal: besideColumn + spacing['ks-spacing-xsmall'] }}
      itemRenderer={(tile, index) => (
        <View style={[styles.tile, { width }]}>
          <InfoTilePressable
            {...tile}
            iconType="normal"
            modCentered
            modShadow
            {...tID(`carousel-tile.${keyOf(tile, index)}`, { testID })}
          />
        </View>
      )}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ tile: { marginHorizontal: spacing['ks-spacing-xxsmall'] } });
