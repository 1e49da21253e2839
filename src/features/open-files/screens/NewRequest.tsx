import { useState } from 'react';
import { View } from 'react-native';

import {
  FilterButton,
  FilterSheet,
  HeaderRight,
  KsUiContainer,
  KsUiFilterList,
  type KsUiFilterListItem,
  KsUiHeader,
  KsUiOffline,
  KsUiScrollView,
  SearchBar,
} from '@/components';
import { useBoolean, useOncePerLink } from '@/components/hooks';
import config, { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import { toggleValue } from '@/shared/lists';
import { tID } from '@/shared/testId';
import { useLumexThemesQuery, useUser } from '@/store';

import { useGetRequestFormsQuery } from '../api';
import { NewRequestAlert } from '../components/NewRequestAlert';
import { NewRequestList } from '../components/NewRequestList';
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

export function NewRequest({ route }: ScreenProps<'new-request'>) {
  const { themeCode, themeName, productId, nisCode, requestId } = route.params ?? {};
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
  useOncePerLink({ isLoggedIn, productId, nisCode, requestId }, isLoggedIn && productId, () =>
    navigate('new-request-detail', { backLabel: title, productId, nisCode }),
  );

  // A theme filter matches nothing until the themes have loaded too.
  const missing = (themeCodes.length > 0 ? [requests, themesQuery] : [requests]).filter(
    (query) => !query.currentData,
  );
  const listItems = filterRequests(requests.currentData ?? [], filter, themes, search).map((request) => ({
    label: request.title,
    subTitle: providerName(request, municipality?.name),
    onPress: () =>
      navigate('new-request-detail', {
        backLabel: title,
        id: request.id,
        nisCode: request.nisCodes?.[0],
        selectedMunicipalityName: municipality?.name,
      }),
  }));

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
      <KsUiScrollView props={{ keyboardShouldPersistTaps: 'handled' }}>
        <KsUiHeader
          modBackButton
          modColorConfig
          title={title}
          titleAccessibilityLabel={t('newRequest.title.a11yLabel')}
          {...tID('open-files.new-request')}
        />
        <SearchBar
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
        <View style={styles.panel}>
          {!municipality && <NewRequestAlert onLinkPress={sheet.on} />}
          <NewRequestList
            isLoading={missing.some((query) => query.isFetching)}
            isError={missing.some((query) => query.isError)}
            listItems={listItems}
            clearFilter={clear}
            themeName={themeName}
          />
        </View>
      </KsUiScrollView>
      <FilterSheet
        visible={isFilterOpen}
        onClose={sheet.off}
        value={filter}
        onRestore={setFilter}
        onClear={clear}
        count={missing.length === 0 ? listItems.length : undefined}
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
