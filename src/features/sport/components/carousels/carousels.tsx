import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { toIconName } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiInfoTile, KsUiInfoTilePressable } from '@/kit/core';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import type { SportBranch, SportClub } from '@/shared/records/sport';
import { tID } from '@/shared/testId';

import { branchLine, offerTiles, tileAddress } from '../../descriptions';
import type { Named, SportLocation } from '../../records';
import { label } from '../../texts';
import { useSportLinks } from '../../useSportLinks';
import { LocationLines } from '../LocationLines';
import { type BlockProps, CarouselBlockContainer } from './CarouselBlockContainer';
import { createCarouselItemStyles, useCarouselItemStyles } from './tileStyles';

type CarouselProps = BlockProps & { backLabel?: string };

const BRANCH_TILE = 'sports-carousel.sport-branch-tile';

const tileID = (prefix: string, { id, name }: Named) => tID(`${prefix}.${name.toLocaleLowerCase() || id}`);
const branchBadge = (icon?: string) =>
  ({ variant: 'default', icon: toIconName(icon, 'question-mark') }) as const;

function useTileLinks(backLabel?: string) {
  const { t } = useTranslation('sport');
  return useSportLinks(backLabel ?? t('sports.title.value'));
}

export function SportsCarousel({ sports, backLabel, ...block }: CarouselProps & { sports?: SportBranch[] }) {
  const { openBranch } = useTileLinks(backLabel);
  const { carouselItem } = useCarouselItemStyles();
  return (
    <CarouselBlockContainer
      {...block}
      {...tID('sport-overview', block)}
      items={sports}
      itemRenderer={(branch) => (
        <View style={carouselItem}>
          <KsUiInfoTilePressable
            modHorizontal
            modAlt
            badgeProps={branchBadge(branch.icon)}
            title={branch.name}
            onPress={() => openBranch(branch)}
            {...tileID(BRANCH_TILE, branch)}
          />
        </View>
      )}
    />
  );
}

export function SportClubsCarousel({
  sportClubs,
  backLabel,
  ...block
}: CarouselProps & { sportClubs?: SportClub[] }) {
  const { openClub } = useTileLinks(backLabel);
  const { carouselItemWide } = useCarouselItemStyles();
  return (
    <CarouselBlockContainer
      {...block}
      {...tID('sport-club-overview', block)}
      items={sportClubs}
      itemRenderer={(club) => (
        <View style={carouselItemWide}>
          <KsUiInfoTilePressable
            title={club.name}
            subtitle={branchLine(club) || undefined}
            accessibilityLabel={`${club.name}, ${branchLine(club)}`}
            onPress={() => openClub(club)}
            style={styles.fromTop}
            {...tileID('sport-club-tile', club)}
          />
        </View>
      )}
    />
  );
}

export function SportLocationsCarousel({
  locations,
  backLabel,
  ...block
}: CarouselProps & { locations?: SportLocation[] }) {
  const { openLocation } = useTileLinks(backLabel);
  const { carouselItemWide } = useCarouselItemStyles();
  return (
    <CarouselBlockContainer
      {...block}
      {...tID('sport-locations-carousel', block)}
      items={locations}
      itemRenderer={(location) => (
        <View style={carouselItemWide}>
          <KsUiInfoTilePressable
            modAlt
            title={location.name}
            subSection={
              <LocationLines
                type={location.type}
                address={location.address && tileAddress(location.address)}
              />
            }
            onPress={() => openLocation(location)}
            style={styles.fromTop}
            {...tileID('sport-location-tile', location)}
          />
        </View>
      )}
    />
  );
}

/** The sub-branches that a club offers; nothing when there are none. */
export function OfferCarousel({ club }: { club: SportClub }) {
  const { t } = useTranslation('sport');
  const { carouselItem } = createCarouselItemStyles(useFontSizeMultiplier(), useWindowDimensions().width);
  const tiles = offerTiles(club);
  if (tiles.length === 0) return null;
  return (
    <CarouselBlockContainer
      title={label(t, 'sportClubs.detail.offer.title')}
      items={tiles}
      itemRenderer={({ id, title, subtitle, icon }) => (
        // These tiles can't be pressed, but a keyboard must still be able to scroll to them.
        <View tabIndex={0} style={carouselItem}>
          <KsUiInfoTile
            modHorizontal
            modAlt
            badgeProps={branchBadge(icon)}
            // The space keeps the subtitle beside it apart.
            title={`${title} `}
            subtitle={subtitle}
            accessibilityLabel={title}
            {...tileID(BRANCH_TILE, { id, name: title })}
          />
        </View>
      )}
      {...tID('sport-club-detail')}
    />
  );
}

const styles = StyleSheet.create({ fromTop: { alignItems: 'flex-start' } });
