/*
 * Lists the sport branches for the user's area and narrows them by name as the user types. The
 * branches come from one request, and the search text lives in local state, so typing filters the
 * loaded records without a new request. `asOnePage` combines the query, the matches and the search
 * text into the form that `PagedList` takes.
 */
import { useState } from 'react';

import { PagedList } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { asOnePage } from '@/store';

import { useGetSportBranchesQuery } from '../api';
import { EmptyState } from '../components/lists/EmptyState';
import { ListItem } from '../components/lists/rows';
import { SportSearchBar } from '../components/lists/SportSearchBar';
import { SportHeader } from '../components/SportHeader';
import { withNameContaining } from '../search';
import { useArea } from '../useArea';
import { useSportLinks } from '../useSportLinks';

const testID = 'sports-overview';

/** All branches, searched on the phone. */
export function SportsOverview() {
  const { t } = useTranslation('sport');
  const title = t('sports.title.value');
  // A branch with sub-branches opens the sub-branch view, and one without opens its detail page
  // directly.
  const { openBranch } = useSportLinks(title);
  const [search, setSearch] = useState('');
  const branches = useGetSportBranchesQuery(useArea());
  // Matching ignores case and works from the first character: "TEN" finds "Tennis". An empty
  // search matches every branch, which is why the empty state's link only has to reset the text.
  const found = withNameContaining(branches.currentData ?? [], search);

  return (
    <PagedList
      list={asOnePage(branches, found, search)}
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
