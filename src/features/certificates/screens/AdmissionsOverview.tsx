import { StyleSheet } from 'react-native';

import {
  ConnectionAlert,
  KsUiCollapsibleHeaderList,
  KsUiFilterList,
  LoaderBox,
  SearchBar,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Admissions } from '@/illustrations';
import type { ScreenProps } from '@/routes/navigation';
import { useNow } from '@/shared/hooks/useNow';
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
import { useFilterState, useHasFailed, useThemeName } from '../hooks';

const cleared: AdmissionsFilterState = { selectedTheme: '', selectedExpirationPeriod: 'all' };

export function AdmissionsOverview({ route }: ScreenProps<'admissions-overview'>) {
  const { lumexThemeCode, lumexThemeName } = route.params ?? {};
  const { t } = useTranslation('admissions');
  const { isLoggedIn } = useUser();
  const now = useNow();
  const themeName = useThemeName();
  const request = useGetAdmissionsQuery({}, { skip: !isLoggedIn });
  const hasFailed = useHasFailed(request);
  const state = useFilterState(cleared, { selectedTheme: lumexThemeCode ?? '' });
  const { filter, change, clear } = state;

  if (!isLoggedIn) return <SignedOut list="admissions" illustration={<Admissions />} />;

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
  const background = (isEmpty || hasFailed) && overviewStyles.grey;

  function placeholder() {
    if (hasFailed) return <ConnectionAlert {...tID('admissions-overview.error')} />;
    if (isEmpty) return <NoAdmissions theme={lumexThemeName} onClear={clear} />;
    return <LoaderBox height={rem(10)} />;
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
              showIcon={false}
              value={filter.query ?? ''}
              onChangeText={(query) => change({ query })}
              placeholder={t('filter.search.placeholder')}
              backgroundColor={background || pills.length > 0 ? undefined : colorsRaw['ks-white']}
              {...tID('admissions-filter')}
            />
            <KsUiFilterList items={pills} onClear={clear} />
            <OfflineNotice />
          </>
        }
        ListEmptyComponent={placeholder()}
        containerStyle={background}
        contentContainerStyle={[overviewStyles.content, background]}
        keyboardShouldPersistTaps="handled"
        {...tID('admissions-overview')}
      />
      <HeaderFilter
        list="admissions"
        state={state}
        count={request.currentData && !hasFailed ? shown.length : undefined}
      >
        <AdmissionsFilter items={admissions} filter={filter} onChange={change} />
      </HeaderFilter>
    </>
  );
}

const overviewStyles = StyleSheet.create({
  content: { paddingTop: 0 },
  grey: { backgroundColor: colorsRaw['ks-athens-gray-blue'] },
});
