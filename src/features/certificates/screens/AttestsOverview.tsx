import {
  ConnectionAlert,
  KsUiCollapsibleHeaderFileList,
  KsUiFilterList,
  KsUiScrollView,
  SearchBar,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Attests } from '@/illustrations';
import { type ScreenProps, useOverviewNavigation } from '@/routes/navigation';
import { useOncePerLink } from '@/shared/hooks/useOncePerLink';
import { toggleValue } from '@/shared/lists';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

import { useGetCertificatesQuery } from '../api';
import { NoAttests } from '../components/emptyStates';
import { AttestsFilter } from '../components/filterSections';
import { HeaderFilter } from '../components/HeaderFilter';
import { OfflineNotice, OverviewHeader, SignedOut } from '../components/overviewParts';
import { type AttestsFilterState, filterAttests } from '../filters';
import { type AttestRow, sectionPipe, toRow } from '../grouping';
import { useFilterState, useHasFailed, useThemeName } from '../hooks';

const cleared: AttestsFilterState = { selectedThemes: [], selectedTypes: [] };

export function AttestsOverview({ route }: ScreenProps<'attest-overview'>) {
  const { lumexThemeCode, lumexThemeName, productId } = route.params ?? {};
  const { t } = useTranslation('attests');
  const { navigate } = useOverviewNavigation();
  const { isLoggedIn } = useUser();
  const themeName = useThemeName();
  const request = useGetCertificatesQuery({}, { skip: !isLoggedIn });
  const hasFailed = useHasFailed(request);
  const state = useFilterState(cleared, { selectedThemes: lumexThemeCode ? [lumexThemeCode] : [] });
  const { filter, change, clear } = state;

  const certificates = request.currentData ?? [];
  const open = ({ url, title }: AttestRow) =>
    navigate('webview', { backLabel: t('overview.title'), url, title });
  const linked = productId && certificates.find((certificate) => certificate.productId === productId);
  useOncePerLink(route.params, linked && toRow(linked), open);

  if (!isLoggedIn) return <SignedOut list="attests" illustration={<Attests />} />;

  const shown = filterAttests(certificates, filter);
  const { selectedThemes, selectedTypes } = filter;
  const pills = [
    ...selectedThemes.map((code) => ({
      label: themeName(code),
      onDelete: () => change({ selectedThemes: toggleValue(code, selectedThemes) }),
    })),
    ...selectedTypes.map((type) => ({
      label: type,
      onDelete: () => change({ selectedTypes: toggleValue(type, selectedTypes) }),
    })),
  ];

  return (
    <>
      {hasFailed ? (
        <KsUiScrollView>
          <OverviewHeader list="attests" />
          <OfflineNotice />
          <ConnectionAlert {...tID('attests-overview.error')} />
        </KsUiScrollView>
      ) : (
        <KsUiCollapsibleHeaderFileList
          data={sectionPipe(shown)}
          onPress={open}
          isLoading={request.isFetching}
          headerTitle={t('overview.title')}
          headerA11yLabel={t('overview.titleA11y')}
          listHeaderComponent={
            <>
              <OverviewHeader list="attests" />
              <SearchBar
                value={filter.query ?? ''}
                onChangeText={(query) => change({ query })}
                placeholder={t('filter.search.placeholder')}
                {...tID('attests-filter')}
              />
              <KsUiFilterList items={pills} onClear={clear} />
              <OfflineNotice />
            </>
          }
          listEmptyComponent={<NoAttests theme={lumexThemeName} onClear={clear} />}
          {...tID('attests-overview')}
        />
      )}
      <HeaderFilter
        list="attests"
        state={state}
        count={request.currentData && !hasFailed ? shown.length : undefined}
      >
        <AttestsFilter items={certificates} filter={filter} onChange={change} />
      </HeaderFilter>
    </>
  );
}
