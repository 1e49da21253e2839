import { StyleSheet, View } from 'react-native';

import { CheckboxFilter, ConnectionAlert, FilterSection } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiSelect } from '@/kit/core';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import { type JobFilterLists, useGetJobsFiltersQuery } from '../api';
import type { JobFilterAction, JobFilterState, JobSort } from '../filterState';
import { FilterPlaceholder } from './placeholders';

const groups = [
  {
    key: 'contractTypeIds',
    list: 'contractTypes',
    label: 'overview.filter.contract.label',
    id: 'filter.contractTypes',
  },
  {
    key: 'jobDomainIds',
    list: 'jobDomains',
    label: 'overview.filter.domain.label',
    id: 'filter.domains',
  },
  {
    key: 'studyLevelIds',
    list: 'studyLevels',
    label: 'overview.filter.studyLevel.label',
    id: 'filter.studyLevels',
  },
  {
    key: 'jobSystemIds',
    list: 'jobSystems',
    label: 'overview.filter.jobSystem.label',
    id: 'filter.jobSystems',
  },
  {
    key: 'jobRegimeIds',
    list: 'jobRegimes',
    label: 'overview.filter.jobRegime.label',
    id: 'filter.jobRegimes',
  },
] as const;

export type FilterProps = {
  filter: JobFilterState;
  dispatchFilterAction: (action: JobFilterAction) => void;
  testID?: string;
};

/** The sections of the filter sheet and, without the sort order, of the preferences. */
export function FilterContent({ preferences, ...props }: FilterProps & { preferences?: boolean }) {
  const { data: lists, isError, refetch } = useGetJobsFiltersQuery();
  return (
    <>
      {!preferences && <FilterSelect {...props} />}
      {isError && !lists ? (
        <ConnectionAlert onRetry={refetch} style={styles.alert} testID={props.testID} />
      ) : (
        groups.map((group) => (
          <FilterCheckboxGroupItem key={group.key} group={group} lists={lists} {...props} />
        ))
      )}
    </>
  );
}

type GroupProps = FilterProps & { group: (typeof groups)[number]; lists?: JobFilterLists };

function FilterCheckboxGroupItem({ group, lists, filter, dispatchFilterAction, testID }: GroupProps) {
  const { t } = useTranslation('jobVacancies');
  const { key, list, label, id } = group;
  return (
    <CheckboxFilter
      title={t(`${label}.value`)}
      a11yLabel={t(`${label}.a11yLabel`)}
      showAllLink="whenLong"
      showAllTexts={{ all: t('overview.filter.show.all'), less: t('overview.filter.show.less') }}
      options={(lists?.[list] ?? []).map((item) => ({
        key: item.id,
        label: item.label,
        active: !!filter.filters[key]?.some((chosen) => chosen.id === item.id),
        toggle: () => dispatchFilterAction({ type: 'toggleValue', key, value: item }),
      }))}
      {...tID(id, { testID })}
    >
      {!lists && <FilterPlaceholder />}
    </CheckboxFilter>
  );
}

function FilterSelect({ filter, dispatchFilterAction, testID }: FilterProps) {
  const { t } = useTranslation('jobVacancies');
  return (
    <FilterSection title={t('overview.filter.sort.label.value')} {...tID('filter.sort', { testID })}>
      <View style={styles.select}>
        <KsUiSelect<JobSort>
          accessibilityLabel={t('overview.filter.sort.label.a11yLabel')}
          items={[
            { label: t('overview.filter.sort.date.value'), value: 'PUBLICATION_DATE' },
            { label: t('overview.filter.sort.relevance.value'), value: 'RELEVANCE' },
          ]}
          value={filter.sort}
          onValueChange={(value) => dispatchFilterAction({ type: 'sort', value })}
        />
      </View>
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  alert: { paddingHorizontal: 0 },
  select: { marginTop: spacing['ks-spacing-xsmall'] },
});
