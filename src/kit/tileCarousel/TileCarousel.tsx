import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/kit/carousel/Carousel';
import { InfoTilePressable, type InfoTileProps } from '@/kit/infoTile/InfoTile';
import { useColumnInset } from '@/kit/layout/Container';
import { tID } from '@/shared/testId';
import { useFontSizeMultiplier } from '@/shared/useFontSizeMultiplier';
import { rem, spacing } from '@/theme';

export type CarouselTile = Pick<
  InfoTileProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'iconName' | 'onPress'
> & { title: string };

/** A row of tiles with an icon and a title, which scrolls sideways. */
export function TileCarousel({ tiles, testID }: { tiles: CarouselTile[]; testID?: string }) {
  const width = rem(13) * Math.max(1, useFontSizeMultiplier());
  // On a wide screen the first tile stands in line with the column of the page's content.
  const besideColumn = useColumnInset();
  /** Links of a tenant may bear the same title: only the first is known by it. */
  const keyOf = ({ title }: CarouselTile, index: number) =>
    title && tiles.findIndex((tile) => tile.title === title) === index ? title : index;
  return (
    <Carousel
      items={tiles}
      // Tiles come in between while the citizen may be pressing one.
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
