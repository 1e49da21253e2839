/*
 * Provides the full list screens for clubs and for locations as two thin wrappers around one
 * layout. Each wrapper supplies its list component, title and test ID. `ListOverview` keeps
 * whether the filter is open, because the button that opens it sits in the screen header while the
 * list shows and closes it.
 */
import type { ComponentType } from 'react';

import { FilterButton, HeaderRight } from '@/components';
import { useTranslation } from '@/i18n';
import { useBoolean } from '@/shared/hooks/useBoolean';

import { SportClubsList, type SportListProps, SportLocationsList } from '../components/lists/SportList';
import { SportListHeader } from '../components/SportHeader';

export function SportClubsOverview() {
  const { t } = useTranslation('sport');
  return (
    <ListOverview List={SportClubsList} title={t('sportClubs.title.value')} testID="sport-clubs-overview" />
  );
}

export function SportLocationsOverview() {
  const { t } = useTranslation('sport');
  return (
    <ListOverview
      List={SportLocationsList}
      title={t('sportLocation.title.value')}
      testID="sport-locations-overview"
    />
  );
}

/**
 * `List` must keep the same identity between renders. A component created during render would be
 * remounted each time and lose its state.
 */
type Props = { List: ComponentType<SportListProps>; title: string; testID: string };

/** All clubs or all locations, with search and the full filter. */
function ListOverview({ List, title, testID }: Props) {
  const [isFilterOpen, filter] = useBoolean();
  return (
    <>
      <HeaderRight>
        <FilterButton onPress={filter.on} testID={testID} />
      </HeaderRight>
      <List
        header={<SportListHeader title={title} testID={testID} />}
        withSearch
        showFilterSportRadioGroup
        filtersVisible={isFilterOpen}
        onCloseFilter={filter.off}
        backLabel={title}
        offlineTestID={`${testID}.offline`}
      />
    </>
  );
}
