/*
 * Fetches a domain once and spreads its clubs and locations over two tabs. The query state goes to
 * DetailContainer, while withPress joins the records to the navigation callbacks before the shared
 * row renderers draw them. An empty list shows its own message.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { KsUiFlatList } from '@/components';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { DetailTabs } from '@/shared/records/sport';
import { tID } from '@/shared/testId';
import { rem } from '@/theme';

import { useGetSportDomainDetailQuery } from '../api';
import { DetailContainer } from '../components/detail/DetailContainer';
import { EmptyState } from '../components/lists/EmptyState';
import { renderSportClubItem, renderSportLocationItem, withPress } from '../components/lists/rows';
import { SportTabs } from '../components/SportTabs';
import { displayVariant } from '../displayVariant';
import { readParams } from '../routeParams';
import { useSportLinks } from '../useSportLinks';

/**
 * Shared by both lists. On Android, nestedScrollEnabled is what lets a list scroll inside another
 * scrolling view.
 */
const listProps = { bounces: false, nestedScrollEnabled: true };

/** The clubs and locations of a domain, such as a sports park. */
export function SportDomainDetail({ route }: ScreenProps<'sport-domain-detail'>) {
  const { t } = useTranslation('sport');
  const { id, title, activeTab } = readParams(route.params);
  const { openClub, openLocation } = useSportLinks(title);
  // The route param decides the tab on first render only, with the clubs as default.
  const [tab, setTab] = useState<DetailTabs>(activeTab ?? DetailTabs.sportclubs);
  const isLandscape = useIsLandscape();
  // A missing id skips the request and ends as an error through displayVariant. The lists below
  // are built as elements during loading too, so they read currentData with ?. and withPress turns
  // undefined into an empty array.
  const query = useGetSportDomainDetailQuery(id ? { id } : skipToken);

  return (
    <DetailContainer variant={displayVariant(query)} title={title} isFullWidth testID="sport-domain-detail">
      <SportTabs
        tab={tab}
        onTabChange={setTab}
        clubs={
          <KsUiFlatList
            {...listProps}
            data={withPress(query.currentData?.clubs, openClub)}
            renderItem={renderSportClubItem}
            ListEmptyComponent={<EmptyState title={t('sportClubs.list.emptyState.title')} />}
            {...tID('sport-clubs.list')}
          />
        }
        locations={
          <KsUiFlatList
            {...listProps}
            data={withPress(query.currentData?.locations, openLocation)}
            renderItem={renderSportLocationItem}
            ListEmptyComponent={<EmptyState title={t('sportLocation.list.emptyState.title')} />}
            {...tID('sport-locations.list.x')}
          />
        }
        pagesStyle={isLandscape ? styles.landscape : styles.portrait}
        testID="sport-domain-detail.tablist"
      />
    </DetailContainer>
  );
}

/**
 * In portrait the pages fill the space that is left but never shrink below rem(30). In landscape
 * they get a fixed height of rem(40), whatever the screen offers.
 */
const styles = StyleSheet.create({
  // With large text the header may leave no room: the page then scrolls.
  portrait: { flexGrow: 1, minHeight: rem(30) },
  landscape: { height: rem(40) },
});
