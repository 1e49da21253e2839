import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ConnectionAlert,
  KsUiCollapsibleHeaderList,
  KsUiFilterList,
  KsUiLoader,
  SearchBar,
} from '@/components';
import { useNow } from '@/components/hooks';
import { useTranslation } from '@/i18n';
import { Admissions } from '@/illustrations';
import type { ScreenProps } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { colorsRaw, rem } from '@/theme';

import { useGetAdmissionsQuery } from '../api';
import { AdmissionRow } from '../components/AdmissionRow';
import { NoAdmissions } from '../components/emptyStates';
import { AdmissionsFilter } from '../components/filterSections';
import { HeaderFilter } from '../components/HeaderFilter';
import { OfflineNotice, OverviewHeader, SignedOut } from '../components/overviewParts';
import { type AdmissionsFilterState, filterAdmissions, periodTexts } from '../filters';
import { useHasFailed, useThemeName } from '../hooks';

const cleared: AdmissionsFilterState = { selectedTheme: '', selectedExpirationPeriod: 'all' };

export function AdmissionsOverview({ route }: ScreenProps<'admissions-overview'>) {
  const { lumexThemeCode, lumexThemeName } = route.params ?? {};
  const { t } = useTranslation('admissions');
  const { isLoggedIn } = useUser();
  const now = useNow();
  const themeName = useThemeName();
  const request = useGetAdmissionsQuery({}, { skip: !isLoggedIn });
  const hasFailed = useHasFailed(request);
  const [filter, setFilter] = useState({ ...cleared, selectedTheme: lumexThemeCode ?? '' });

  if (!isLoggedIn) return <SignedOut list="admissions" illustration={<Admissions />} />;

  const id = tID('admissions-overview');
  const change = (changes: Partial<AdmissionsFilterState>) => setFilter({ ...filter, ...changes });
  const clear = () => setFilter(cleared);
  const admissions = request.currentData ?? [];
  const shown = filterAdmissions(admissions, filter, now);
  const { selectedTheme: theme, selectedExpirationPeriod: period } = filter;
  const pills = [
    ...(theme ? [{ label: themeName(theme), onDelete: () => change({ selectedTheme: '' }) }] : []),
    ...(period === 'all'
      ? []
      : [{ label: t(periodTexts[period]), onDelete: () => change({ selectedExpirationPeriod: 'all' }) }]),
  ];
  const isEmpty = shown.length === 0 && !request.isFetching;
  const ground = (isEmpty || hasFailed) && styles.grey;

  function placeholder() {
    if (hasFailed) return <ConnectionAlert {...tID('admissions-overview.error')} />;
    if (isEmpty) return <NoAdmissions theme={lumexThemeName} onClear={clear} />;
    return (
      <View style={styles.loader}>
        <KsUiLoader message={t('common:general.loading')} />
      </View>
    );
  }

  return (
    <>
      <KsUiCollapsibleHeaderList
        data={hasFailed ? [] : shown}
        keyExtractor={(admission) => String(admission.id)}
        renderItem={({ item }) => <AdmissionRow admission={item} now={now} />}
        headerTitle={t('overview.title')}
        headerA11yLabel={t('overview.titleA11y')}
        headerComponent={
          <>
            <OverviewHeader list="admissions" />
            <SearchBar
              value={filter.query ?? ''}
              onChangeText={(query) => change({ query })}
              placeholder={t('filter.search.placeholder')}
              backgroundColor={ground || pills.length > 0 ? undefined : colorsRaw['ks-white']}
              {...tID('admissions-filter')}
            />
            <KsUiFilterList items={pills} onClear={clear} />
            <OfflineNotice />
          </>
        }
        ListEmptyComponent={placeholder()}
        containerStyle={ground}
        contentContainerStyle={[styles.content, ground]}
        keyboardShouldPersistTaps="handled"
        {...id}
      />
      <HeaderFilter
        value={filter}
        onRestore={setFilter}
        onClear={clear}
        count={request.currentData && !hasFailed ? shown.length : undefined}
        testIDs={{ header: 'admissions-filter', submit: 'admissions-filter' }}
        {...id}
      >
        <AdmissionsFilter items={admissions} filter={filter} onChange={change} />
      </HeaderFilter>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 0 },
  grey: { backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  loader: { minHeight: rem(10), justifyContent: 'center' },
});
