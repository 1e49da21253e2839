/*
 * Builds the sport landing page from three independent requests that share one area. Each carousel
 * gets its own data and display variant, so one can still be loading while another already shows
 * its records. `heading` gives every carousel its title and its link to the full list. When there
 * is nothing to list, branches and locations fall back to a plain `EmptyTile`, while clubs use
 * `NoClubsTile`, which adds a link to an external site.
 */
import type { ComponentProps } from 'react';

import { KsUiContainer, KsUiInfoTileEmptyState, KsUiOffline, KsUiScrollView } from '@/components';
import { sites } from '@/config/settings';
import { useTranslation } from '@/i18n';
import { CultureSport90 } from '@/illustrations';
import { KsUiLink } from '@/kit/core';
import { useSportNavigation } from '@/routes/navigation';
import { ensureProtocol } from '@/shared/externalUrls';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';

import { useGetSportBranchesQuery, useGetSportClubsQuery, useGetSportLocationsQuery } from '../api';
import type { BlockLink } from '../components/carousels/CarouselBlockContainer';
import {
  SportClubsCarousel,
  SportLocationsCarousel,
  SportsCarousel,
} from '../components/carousels/carousels';
import { SportFooter } from '../components/footers';
import { SportHeader } from '../components/SportHeader';
import { displayVariant } from '../displayVariant';
import { type Label, label, type LabelKey } from '../texts';
import { useArea } from '../useArea';

/**
 * Routes that `heading` can open with a back label as their only parameter. A screen that needs
 * more does not fit here.
 */
type ListRoute = 'sports-overview' | 'sport-clubs-overview' | 'sport-locations-overview';

/** The first sport page: the branches, clubs and locations near home. */
export function SportOverview() {
  const { t } = useTranslation('sport');
  const navigation = useSportNavigation();
  // With `{}` the requests carry no postal code. The hook builds a new object on each render,
  // which causes no new request, because RTK Query compares arguments by their serialized content.
  const area = useArea();
  const branches = useGetSportBranchesQuery(area);
  const clubs = useGetSportClubsQuery(area);
  const locations = useGetSportLocationsQuery(area);
  const header = label(t, 'header');

  // The result is spread into a carousel, so its keys must match the `title` and `link` props. For
  // 'sports.title', `label` reads 'sports.title.value' and 'sports.title.a11yLabel'.
  function heading(key: LabelKey, route: ListRoute, position: BlockLink['position']) {
    const title = label(t, key);
    // The `common:` prefix reaches outside the `sport` namespace of this `t`. The visible title is
    // filled in in lower case, in the link's text and its accessibility label alike: a title
    // "Clubs" gives `items` "clubs".
    const showAll = label(t, 'common:general.carousel.actions.showAll', { items: title.value.toLowerCase() });
    const onPress = () => navigation.navigate(route, { backLabel: header.value });
    return { title, link: { ...showAll, position, onPress } };
  }

  return (
    <KsUiScrollView testID="sport-overview">
      <SportHeader title={header.value} a11yLabel={header.a11yLabel} testID="sport-overview" />
      <KsUiContainer>
        <KsUiOffline testID="sport-overview-offline" />
        <SportsCarousel
          {...heading('sports.title', 'sports-overview', 'header')}
          sports={branches.currentData}
          variant={displayVariant(branches)}
          emptyComponent={<EmptyTile title={label(t, 'sports.emptyState')} />}
        />
        <SportClubsCarousel
          {...heading('sportClubs.title', 'sport-clubs-overview', 'footer')}
          sportClubs={clubs.currentData?.items}
          variant={displayVariant(clubs)}
          emptyComponent={<NoClubsTile />}
        />
        <SportLocationsCarousel
          {...heading('sportLocation.title', 'sport-locations-overview', 'footer')}
          locations={locations.currentData?.items}
          variant={displayVariant(locations)}
          emptyComponent={<EmptyTile title={label(t, 'sportLocation.emptyState')} />}
          isLastContainer
        />
        <SportFooter />
      </KsUiContainer>
    </KsUiScrollView>
  );
}

type TileProps = Omit<ComponentProps<typeof KsUiInfoTileEmptyState>, 'title'>;

/**
 * The order of the props matters: `tile` comes after the illustration and the title label, so a
 * caller can replace those, while the test ID comes last and stays fixed.
 */
function EmptyTile({ title, ...tile }: TileProps & { title: Label }) {
  return (
    <KsUiInfoTileEmptyState
      illustration={<CultureSport90 />}
      title={title.value}
      accessibilityLabelTitle={title.a11yLabel}
      {...tile}
      {...tID('carousel-block-container.empty')}
    />
  );
}

function NoClubsTile() {
  const { t } = useTranslation('sport');
  const invitation = t('sportClubs.emptyState.subtitle');
  const site = t('sportClubs.emptyState.link');
  // The inline link has no press handler of its own; `onSubtitlePress` on the tile opens the site.
  // The invitation and the link text are joined into one accessibility label to match, with the
  // link role on the tile. The explicit `{' '}` is needed because JSX drops the line break between
  // the two.
  return (
    <EmptyTile
      title={label(t, 'sportClubs.emptyState')}
      subtitle={
        <>
          {invitation}{' '}
          <KsUiLink
            modInline
            size="small"
            modTextDecoration={false}
            icon="external"
            iconPosition="after"
            accessibilityHint={t('common:general.opensExternal')}
          >
            {site}
          </KsUiLink>
        </>
      }
      accessibilityLabelSubtitle={`${invitation} ${site}`}
      accessibilityRole="link"
      hasNestedLink
      onSubtitlePress={() => openOutside(ensureProtocol(sites.sport))}
    />
  );
}
