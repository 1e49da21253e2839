/*
 * Switches between the clubs and the locations of a branch, each with its own filter panel. The
 * screen holds which tab is shown and whose filter is open, and the header button connects the two
 * by opening the filter of the current tab.
 */
import { useState } from 'react';

import { FilterButton, HeaderRight, UnexpectedError } from '@/components';
import type { ScreenProps } from '@/routes/navigation';
import { DetailTabs } from '@/shared/records/sport';

import { SportClubsList, SportLocationsList } from '../components/lists/SportList';
import { SportListHeader } from '../components/SportHeader';
import { SportTabs } from '../components/SportTabs';
import { readParams } from '../routeParams';

const testID = 'sport-detail';

/** The clubs and locations of one branch. */
export function SportDetail({ route }: ScreenProps<'sport-detail'>) {
  const { id, title, activeTab } = readParams(route.params);
  // The activeTab param sets just the first tab; later changes come from SportTabs.
  const [tab, setTab] = useState<DetailTabs>(activeTab ?? DetailTabs.sportclubs);
  // Undefined means that no filter is open. Storing the page instead of a boolean makes it
  // impossible for both to be open.
  const [openFilter, setOpenFilter] = useState<DetailTabs>();
  if (!id) return <UnexpectedError />;

  const listProps = (page: DetailTabs) => ({
    mainSportBranch: { id, name: title },
    backLabel: title,
    filtersVisible: openFilter === page,
    onCloseFilter: () => setOpenFilter(undefined),
  });

  return (
    <>
      <HeaderRight>
        <FilterButton onPress={() => setOpenFilter(tab)} testID={testID} />
      </HeaderRight>
      <SportListHeader title={title} testID={testID} />
      <SportTabs
        tab={tab}
        onTabChange={setTab}
        clubs={<SportClubsList {...listProps(DetailTabs.sportclubs)} />}
        locations={<SportLocationsList {...listProps(DetailTabs.sportlocations)} />}
        testID="sport"
      />
    </>
  );
}
