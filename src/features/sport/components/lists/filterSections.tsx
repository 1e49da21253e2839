/*
 * Turns a backend query into the radio options of a filter, and adds a search field for the choice
 * of a sport branch. SportsFilterSection holds the search text and hands it to ChoiceSection,
 * which narrows the loaded records by it. The selection lives with the caller: a tap goes up
 * through onSelect and returns as the selected prop.
 */
import { type ReactNode, useState } from 'react';

import {
  ConnectionAlert,
  KsUiAnnotation,
  KsUiLoader,
  KsUiSearch,
  KsUiSpacing,
  RadioFilter,
} from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

import { useGetSportBranchesQuery } from '../../api';
import { displayVariant, type Query } from '../../displayVariant';
import type { Named } from '../../records';
import { withNameContaining } from '../../search';
import { useArea } from '../../useArea';

export type ChoicesQuery = Query<Named[]> & { refetch: () => unknown };

type Selection = { selected?: Named; onSelect: (choice: Named) => void };

type Props = Selection & {
  title: string;
  a11yLabel?: string;
  query: ChoicesQuery;
  search?: string;
  children?: ReactNode;
  testID?: string;
  /** Comes before "show-all" or "show-less" in the link's test id. */
  linkTestID?: string;
};

/** Radios for the choices that the backend offers. */
export function ChoiceSection({
  query,
  search = '',
  selected,
  onSelect,
  children,
  linkTestID,
  ...section
}: Props) {
  const { t } = useTranslation();
  // An empty array is truthy, so a query that loaded no choices counts as 'data' and shows neither
  // the loader nor the alert.
  const variant = displayVariant(query);
  // Until data arrives the options are an empty list. The active radio is matched by id, so a
  // refetched record with the same id stays selected.
  const options = withNameContaining(query.currentData ?? [], search).map(({ id, name }) => ({
    key: id,
    label: name,
    active: id === selected?.id,
    // Passes on just id and name, so a branch's icon and sub-branches stay out of the filter
    // state.
    toggle: () => onSelect({ id, name }),
  }));
  return (
    <RadioFilter
      {...section}
      options={options}
      showAllLink="always"
      showAllTestID={{ all: `${linkTestID}.show-all`, less: `${linkTestID}.show-less` }}
    >
      {children}
      {variant === 'loading' && <KsUiLoader message={t('general.loading')} />}
      {variant === 'error' && <ConnectionAlert onRetry={query.refetch} style={{ paddingHorizontal: 0 }} />}
    </RadioFilter>
  );
}

/** The choice of a sport branch, with a search field. */
export function SportsFilterSection(selection: Selection) {
  const { t } = useTranslation('sport');
  const [search, setSearch] = useState('');
  const branches = useGetSportBranchesQuery(useArea());
  return (
    <ChoiceSection
      {...selection}
      title={t('common.sport')}
      query={branches}
      search={search}
      testID="sport.filter"
      linkTestID="filter"
    >
      <KsUiAnnotation {...tID('sport.filter.search')}>{t('common.filter.sports.value')}</KsUiAnnotation>
      <KsUiSpacing size="xsmall" />
      <KsUiSearch
        showIcon
        value={search}
        onChangeText={setSearch}
        autoCapitalize="none"
        autoCorrect={false}
        aria-label={t('common.filter.sports.a11yLabel')}
        testID="sport.filter"
      />
      <KsUiSpacing size="small" />
    </ChoiceSection>
  );
}
