import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/kit/carousel/Carousel';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import type { IconName } from '@/kit/icon';
import { InfoTilePressable, type InfoTileProps } from '@/kit/infoTile/InfoTile';
import { Column } from '@/kit/layout/Column';
import { Grid } from '@/kit/layout/Grid';
import { Layout } from '@/kit/layout/Layout';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

type FunctionalCarouselTile = {
  service?: string;
  hidden?: boolean;
  icon?: IconName;
  title?: string;
  a11yLabel?: string;
  onPress?: () => void;
  /** The tile's data are out of date. */
  needsDataRefresh?: boolean;
  dataRefreshAction?: () => void;
};

type FunctionalCarouselShortLink = Pick<
  InfoTileProps,
  'accessibilityLabel' | 'modNaked' | 'badgeProps' | 'numberOfLines' | 'onPress'
> & { title: string };

type Props = {
  tiles: FunctionalCarouselTile[];
  online?: boolean;
  shortLinks?: FunctionalCarouselShortLink[];
};

/** Service tiles on the tenant's colour, with short links below them. */
export function FunctionalCarousel({ tiles, online, shortLinks = [] }: Props) {
  const accent = useKsUiContext().themeAwareColors['ks-accent-color'];
  const multiplier = useFontSizeMultiplier();
  const isTextLarge = useIsTextLarge();
  useEffect(() => {
    if (!online) return;
    tiles.filter((tile) => tile.needsDataRefresh).forEach((tile) => tile.dataRefreshAction?.());
  }, [online, tiles]);

  return (
    <View style={styles.block}>
      <View>
        <View style={[styles.band, { backgroundColor: accent }]} />
        <Carousel
          items={tiles.filter(({ hidden }) => !hidden)}
          keyExtractor={(tile) => tile.service || tiles.indexOf(tile)}
          itemRenderer={(tile) => (
            <View style={[styles.tile, { width: 130 * Math.max(1, multiplier) }]}>
              <InfoTilePressable
                modCentered
                modShadow
                iconType="normal"
                iconName={tile.icon}
                title={tile.title}
                accessibilityLabel={tile.a11yLabel}
                onPress={tile.onPress}
                {...tID(`functional-services.${tile.service || tiles.indexOf(tile)}`)}
              />
            </View>
          )}
          {...tID('functional-services')}
        />
      </View>
      <View style={styles.links} {...tID('functional-shortlink')}>
        <Layout>
          <Grid modCenter>
            {shortLinks.map((link, index) => (
              <Column key={index} size={isTextLarge ? 'ks-col--12-12' : 'ks-col--6-12'}>
                <InfoTilePressable {...link} {...tID(`functional-shortlink.${link.title}`)} />
              </Column>
            ))}
          </Grid>
        </Layout>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: ksUiTheme.colorsRaw['ks-athens-gray-blue'] },
  band: { position: 'absolute', top: 0, right: 0, left: 0, height: '50%' },
  tile: { marginHorizontal: 5 },
  links: { padding: 5, paddingBottom: 0 },
});
