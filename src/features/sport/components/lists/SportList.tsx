import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { FilterSheet, KsUiFilterList, PagedList } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import type { Paged } from '@/store';

import {
  useGetLocationTypesQuery,
  useGetTargetAudiencesQuery,
  useInfiniteSportClubsQuery,
  useInfiniteSportLocationsQuery,
} from '../../api';
import type { Named } from '../../records';
import { useSportLinks } from '../../useSportLinks';
import { EmptyState } from './EmptyState';
import { type ChoicesQuery, ChoiceSection, SportsFilterSection } from './filterSections';
import { renderSportClubItem, renderSportLocationItem, type Row, withPress } from './rows';
import { SportSearchBar } from './SportSearchBar';
import { type ListFilter, useListFilter } from './useListFilter';

export type SportListProps = {
  filtersVisible: boolean;
  onCloseFilter: () => void;
  /** Binds the list to one branch. */
  mainSportBranch?: Named;
  /** The filter offers a choice of branch. */
  showFilterSportRadioGroup?: boolean;
  withSearch?: boolean;
  /** Scrolls away with the rows. */
  header?: ReactElement;
  /** For the screens that the rows open. */
  backLabel: string;
  testID?: string;
  offlineTestID?: string;
};

/** The texts and test ids in which the two lists differ. */
const kinds = {
  clubs: {
    topic: 'common.sportClub',
    choiceTitle: 'common.filter.targetAudience.title',
    emptyState: 'sportClubs.list.emptyState',
    id: 'sport-clubs',
    choiceID: 'sport-clubs.targetaudience.filter',
    linkID: 'sport-clubs.filter.targetaudience',
  },
  locations: {
    topic: 'common.sportLocation',
    choiceTitle: 'common.filter.location.title',
    emptyState: 'sportLocation.list.emptyState',
    id: 'sport-locations',
    choiceID: 'sport-location.targetaudience.filter',
    linkID: 'sport-location.filter.locations-types',
  },
} as const;

export function SportClubsList(props: SportListProps) {
  const { openClub } = useSportLinks(props.backLabel);
  const filter = useListFilter(props.mainSportBranch);
  const list = useInfiniteSportClubsQuery({
    ...filter.query,
    targetAudienceId: filter.filterState.selectedChoice?.id,
  });
  const choices = useGetTargetAudiencesQuery();
  return (
    <SportList
      {...props}
      kind="clubs"
      filter={filter}
      list={list}
      choices={choices}
      renderItem={renderSportClubItem}
      onOpen={openClub}
    />
  );
}

export function SportLocationsList(props: SportListProps) {
  const { openLocation } = useSportLinks(props.backLabel);
  const filter = useListFilter(props.mainSportBranch);
  const list = useInfiniteSportLocationsQuery({
    ...filter.query,
    infrastructureTypeId: filter.filterState.selectedChoice?.id,
  });
  const choices = useGetLocationTypesQuery();
  return (
    <SportList
      {...props}
      kind="locations"
      filter={filter}
      list={list}
      choices={choices}
      renderItem={renderSportLocationItem}
      onOpen={openLocation}
    />
  );
}

type Props<Item> = SportListProps & {
  kind: keyof typeof kinds;
  filter: ListFilter;
  list: Paged<Item>;
  choices: ChoicesQuery;
  renderItem: (row: Row<Item>) => ReactElement;
  onOpen: (item: Item) => void;
};

function SportList<Item extends Named>({
  kind,
  filter,
  list,
  choices,
  renderItem,
  onOpen,
  ...props
}: Props<Item>) {
  const { t } = useTranslation('sport');
  const { topic, choiceTitle, emptyState, id, choiceID, linkID } = kinds[kind];
  const listID = tID(`${id}.list`, props);
  const chips = (['selectedSportBranch', 'selectedChoice'] as const).flatMap((field) => {
    const choice = filter.filterState[field];
    return choice ? [{ label: choice.name, onDelete: () => filter.change({ [field]: undefined }) }] : [];
  });

  function clearAll() {
    filter.setSearch('');
    filter.clear();
  }

  return (
    <>
      <PagedList
        list={{ ...list, items: withPress(list.items, onOpen) }}
        keyExtractor={(item) => item.id}
        renderItem={renderItem}
        headerComponent={props.header}
        stickyComponent={
          props.withSearch && (
            <SportSearchBar
              topic={t(topic)}
              value={filter.search}
              onChangeText={filter.setSearch}
              {...tID(`${id}-overview.search`, props)}
            />
          )
        }
        ListHeaderComponent={<KsUiFilterList items={chips} onClear={filter.clear} />}
        contentContainerStyle={styles.rows}
        offlineTestID={props.offlineTestID}
        empty={
          <EmptyState
            title={t(`${emptyState}.title`)}
            body={t(`${emptyState}.body`)}
            link={t(`${emptyState}.link`)}
            onPress={chips.length > 0 ? clearAll : undefined}
            testID="events-overview"
          />
        }
        {...listID}
      />
      <FilterSheet
        visible={props.filtersVisible}
        onClose={props.onCloseFilter}
        value={filter.filterState}
        onRestore={filter.setFilterState}
        onClear={filter.clear}
        restoresOnDismiss
        count={list.totalItems}
        isCounting={list.status === 'loading'}
        testIDs={{ header: id }}
        {...tID(id, listID)}
      >
        {props.showFilterSportRadioGroup && (
          <SportsFilterSection
            selected={filter.filterState.selectedSportBranch}
            onSelect={(selectedSportBranch) => filter.change({ selectedSportBranch })}
          />
        )}
        <ChoiceSection
          title={t(`${choiceTitle}.value`)}
          a11yLabel={t(`${choiceTitle}.a11yLabel`)}
          query={choices}
          selected={filter.filterState.selectedChoice}
          onSelect={(selectedChoice) => filter.change({ selectedChoice })}
          linkTestID={tID(linkID, listID).testID}
          {...tID(choiceID, listID)}
        />
      </FilterSheet>
    </>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: 0 } });
