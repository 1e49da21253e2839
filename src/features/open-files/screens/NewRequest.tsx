import { useState } from 'react';

import {
  FilterButton,
  FilterSheet,
  HeaderRight,
  KsUiCollapsibleHeaderList,
  KsUiContainer,
  KsUiDivider,
  KsUiFilterList,
  type KsUiFilterListItem,
  KsUiHeader,
  KsUiMenuListItem,
  KsUiOffline,
  SearchBar,
} from '@/components';
import config, { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { useOncePerLink } from '@/shared/hooks/useOncePerLink';
import { titleToKey, toggleValue } from '@/shared/lists';
import { tID } from '@/shared/testId';
import { useLumexThemesQuery, useUser } from '@/store';

import { type ServiceRequest, useGetRequestFormsQuery } from '../api';
import { NewRequestAlert } from '../components/NewRequestAlert';
import { NoRequests } from '../components/NoRequests';
import { OpenFilesFilter } from '../components/OpenFilesFilter';
import { styles } from '../components/styles';
import {
  defaultPlace,
  filterRequests,
  isMunicipalityClosable,
  type MunicipalityChoice,
  placeOf,
  providerName,
  type RequestFilter,
} from '../requestFilter';

const listID = tID('open-files.new-request-list');

export function NewRequest({ route }: ScreenProps<'new-request'>) {
  const { themeCode, themeName, productId, nisCode } = route.params ?? {};
  const { t } = useTranslation('openFiles');
  const { navigate } = useAppNavigation();
  const { isLoggedIn, address } = useUser();
  const requests = useGetRequestFormsQuery(undefined, { skip: !isLoggedIn });
  const themesQuery = useLumexThemesQuery();
  const themes = themesQuery.data ?? [];

  const own = isKestria() ? undefined : config;
  const [search, setSearch] = useState('');
  const [isFilterOpen, sheet] = useBoolean();
  const [filter, setFilter] = useState<RequestFilter>(() => ({
    ...defaultPlace(own, address),
    themeCodes: themeCode ? [themeCode] : [],
  }));
  const { municipality, themeCodes } = filter;
  const toggleTheme = (code: string) => () =>
    setFilter({ ...filter, themeCodes: toggleValue(code, themeCodes) });
  const setMunicipality = (choice?: MunicipalityChoice) => setFilter({ themeCodes, ...placeOf(own, choice) });
  const clear = () => setFilter({ themeCodes: [], ...placeOf(own) });

  const title = t('newRequest.title.value');
  useOncePerLink(isLoggedIn && route.params, isLoggedIn && productId, () =>
    navigate('new-request-detail', { backLabel: title, productId, nisCode }),
  );

  // A theme filter matches nothing until the themes have loaded too.
  const missing = (themeCodes.length > 0 ? [requests, themesQuery] : [requests]).filter(
    (query) => !query.currentData,
  );
  const hasLoaded = isLoggedIn && missing.length === 0;
  const listed = hasLoaded ? filterRequests(requests.currentData ?? [], filter, themes, search) : [];
  const background = hasLoaded && listed.length === 0 && styles.grey;
  const open = (request: ServiceRequest) =>
    navigate('new-request-detail', {
      backLabel: title,
      id: request.id,
      nisCode: request.nisCodes?.[0],
      selectedMunicipalityName: municipality?.name,
    });

  const isClosable = isMunicipalityClosable(own, municipality);
  const pills: KsUiFilterListItem[] = [
    ...(municipality
      ? [{ label: municipality.name, onDelete: isClosable ? () => setMunicipality() : undefined }]
      : []),
    ...themeCodes.map((code) => ({
      label: themes.find((theme) => theme.code === code)?.name ?? '',
      onDelete: toggleTheme(code),
    })),
  ];

  return (
    <>
      <HeaderRight>
        <FilterButton onPress={sheet.on} {...tID('new-request')} />
      </HeaderRight>
      <KsUiCollapsibleHeaderList
        data={listed}
        renderItem={({ item, index }) => (
          <KsUiContainer style={styles.row}>
            {index > 0 && <KsUiDivider />}
            <KsUiMenuListItem
              title={item.title}
              subTitle={providerName(item, municipality?.name)}
              onPress={() => open(item)}
              {...tID(`menu-list.${titleToKey(item.title)}`, listID)}
            />
          </KsUiContainer>
        )}
        headerComponent={
          <>
            <KsUiHeader
              modBackButton
              modColorConfig
              title={title}
              titleVariant="h1"
              titleAccessibilityLabel={t('newRequest.title.a11yLabel')}
              {...tID('open-files.new-request')}
            />
            <SearchBar
              showIcon={false}
              value={search}
              onChangeText={setSearch}
              placeholder={t('newRequest.searchPlaceholder.value')}
              {...tID('request-filter')}
            />
            <KsUiFilterList
              items={pills}
              onClear={clear}
              hideClearButton={!pills.some((pill) => pill.onDelete)}
            />
            <KsUiContainer>
              <KsUiOffline modNoBottomSpacing={!isLoggedIn} />
            </KsUiContainer>
            {!municipality && <NewRequestAlert onLinkPress={sheet.on} />}
          </>
        }
        ListEmptyComponent={
          <NoRequests
            isLoading={missing.some((query) => query.isFetching)}
            isError={missing.some((query) => query.isError)}
            clearFilter={() => {
              setSearch('');
              clear();
            }}
            themeName={themeName}
          />
        }
        containerStyle={background}
        contentContainerStyle={[styles.rows, background]}
        keyboardShouldPersistTaps="handled"
        {...listID}
      />
      <FilterSheet
        visible={isFilterOpen}
        onClose={sheet.off}
        value={filter}
        onRestore={setFilter}
        onClear={clear}
        count={missing.length === 0 ? listed.length : undefined}
        testIDs={{ header: 'new-request-modal.filter', submit: 'new-request-modal.filter.categories.submit' }}
        {...tID('new-request-modal')}
      >
        <OpenFilesFilter
          filter={filter}
          selectedMunicipality={municipality}
          isMunicipalityClosable={isClosable}
          onToggleTheme={toggleTheme}
          onMunicipalityChange={setMunicipality}
          {...tID('new-request-modal')}
        />
      </FilterSheet>
    </>
  );
}
