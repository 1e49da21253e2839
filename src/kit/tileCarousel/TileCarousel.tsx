import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { LANDSCAPE_WIDTH } from '@/config/constants';
import { Carousel } from '@/kit/carousel/Carousel';
import { InfoTilePressable, type InfoTileProps } from '@/kit/infoTile/InfoTile';
import { tID } from '@/shared/testId';
import { useFontSizeMultiplier } from '@/shared/useFontSizeMultiplier';
import { rem, spacing } from '@/theme';

export type CarouselTile = Pick<
  InfoTileProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'iconName' | 'onPress'
> & { title: string };

/** A row of tiles with an icon and a title, which scrolls sideways. */
export function TileCarousel({ tiles, testID }: { tiles: CarouselTile[]; testID?: string }) {
  const window = useWindowDimensions();
  const width = rem(13) * Math.max(1, useFontSizeMultiplier());
  // On a wide screen the first tile stands in line with the column of the page's content.
  const besideColumn = Math.max(0, (window.width - LANDSCAPE_WIDTH) / 2);
  return (
    <Carousel
      items={tiles}
      contentStyle={{ paddingHorizontal: besideColumn + spacing['ks-spacing-xsmall'] }}
      itemRenderer={(tile, index) => (
        <View style={[styles.tile, { width }]}>
          <InfoTilePressable
            {...tile}
            iconType="normal"
            modCentered
            modShadow
            {...tID(`carousel-tile.${isTitleNew(tiles, index) ? tile.title : index}`, { testID })}
          />
        </View>
      )}
      testID={testID}
    />
  );
}

/** Links of a tenant may bear the same title. */
const isTitleNew = (tiles: CarouselTile[], index: number) =>
  !!tiles[index]!.title && tiles.findIndex(({ title }) => title === tiles[index]!.title) === index;

const styles = StyleSheet.create({ tile: { marginHorizontal: spacing['ks-spacing-xxsmall'] } });
