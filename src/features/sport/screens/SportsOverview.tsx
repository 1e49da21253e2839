import { useState } from 'react';

import { PagedList } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { toPaged } from '@/store';

import { useGetSportBranchesQuery } from '../api';
import { EmptyState } from '../components/lists/EmptyState';
import { ListItem } from '../components/lists/rows';
import { SportSearchBar } from '../components/lists/SportSearchBar';
import { SportHeader } from '../components/SportHeader';
import { displayVariant } from '../displayVariant';
import { withNameContaining } from '../search';
import { useArea } from '../useArea';
import { useSportLinks } from '../useSportLinks';

const testID = 'sports-overview';

/** All branches, searched on the phone. */
export function SportsOverview() {
  const { t } = useTranslation('sport');
  const title = t('sports.title.value');
  const { openBranch } = useSportLinks(title);
  const [search, setSearch] = useState('');
  const list = useMatchingBranches(search);

  return (
    <PagedList
      list={list}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ListItem title={item.name} onPress={() => openBranch(item)} testID="sports.list" />
      )}
      headerComponent={<SportHeader title={title} testID={testID} />}
      stickyComponent={
        <SportSearchBar topic={t('common.sport')} value={search} onChangeText={setSearch} testID={testID} />
      }
      contentContainerStyle={{ paddingTop: 0 }}
      bounces={false}
      offlineTestID="sports-overview-offline"
      empty={
        <EmptyState
          title={t('sports.list.emptyState.title')}
          body={t('sports.list.emptyState.search.body')}
          link={t('sports.list.emptyState.search.link')}
          onPress={() => setSearch('')}
          testID={testID}
        />
      }
      {...tID('flatlist', { testID })}
    />
  );
}

/** The branches as a list of one page, which gives them the states of the other lists. */
function useMatchingBranches(search: string) {
  const query = useGetSportBranchesQuery(useArea());
  const variant = displayVariant(query);
  return toPaged({
    currentData: query.currentData && { pages: [{ items: withNameContaining(query.currentData, search) }] },
    originalArgs: search,
    isFetching: variant === 'loading',
    isError: variant === 'error',
    refetch: query.refetch,
    hasNextPage: false,
    isFetchingNextPage: false,
    isFetchNextPageError: false,
    fetchNextPage() {},
  });
}
