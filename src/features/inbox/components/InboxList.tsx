import { useScrollToTop } from '@react-navigation/native';
import { type ComponentType, type ReactElement, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiFlatList, KsUiLoader, KsUiOffline } from '@/components';
import { useTranslation } from '@/i18n';
import type { ListRef } from '@/kit/list/types';
import { tID } from '@/shared/testId';
import { colorsRaw, rem } from '@/theme';

import {
  type FilterState,
  type InboxItem,
  initialFilterState,
  type TypeOption,
  useFilterItems,
} from '../filter';
import { ActivePeriod, InboxFilter } from './InboxFilter';

/** The props that the inbox screen passes to each page. */
export type PageProps = { filtersVisible: boolean; onCloseFilter: () => void; testID?: string };

type Props<Item> = PageProps & {
  items: readonly Item[];
  Tile: ComponentType<{ item: Item; testID?: string }>;
  /** Alerts above the first tile. */
  notices?: ReactNode;
  /** Shown when no item passes the filter and no request runs. */
  empty: ReactElement;
  isFetching: boolean;
  /** The loader below the list shows when this is given. */
  loader?: { testID?: string } | false;
  /** Without it there is no pull to refresh. */
  onRefresh?: () => void;
  typeOptions?: TypeOption[];
  showLabelTypes?: boolean;
};

/** A page of the inbox: the list of its items, with a filter of its own. */
export function InboxList<Item extends InboxItem>(props: Props<Item>) {
  const { items, Tile, isFetching, loader, testID } = props;
  const { t } = useTranslation();
  const [filter, replaceFilter] = useState(initialFilterState);
  const shown = useFilterItems(items, filter);
  const list = useRef<ListRef<Item>>(null);
  useScrollToTop(list);

  function setFilter(change: Partial<FilterState>) {
    replaceFilter((current) => ({ ...current, ...change }));
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }

  return (
    <>
      <ActivePeriod filter={filter} setFilter={setFilter} {...tID('notifications', { testID })} />
      <KsUiFlatList
        ref={list}
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <KsUiContainer>
            <Tile item={item} testID={testID} />
          </KsUiContainer>
        )}
        ListHeaderComponent={
          <KsUiContainer>
            <KsUiOffline />
            {props.notices}
          </KsUiContainer>
        }
        ListEmptyComponent={isFetching ? null : props.empty}
        ListFooterComponent={
          loader ? (
            <View style={styles.loader}>
              <KsUiLoader message={t('general.loading')} {...loader} />
            </View>
          ) : null
        }
        refreshing={isFetching && items.length > 0}
        onRefresh={props.onRefresh}
        showsVerticalScrollIndicator={false}
        containerStyle={styles.background}
        contentContainerStyle={styles.background}
        {...tID('inbox-overview.list', { testID })}
      />
      <InboxFilter
        visible={props.filtersVisible}
        onClose={props.onCloseFilter}
        filter={filter}
        setFilter={setFilter}
        count={shown.length}
        typeOptions={props.typeOptions}
        showLabelTypes={props.showLabelTypes}
        {...tID('inbox-overview', { testID })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  loader: { minHeight: rem(10), justifyContent: 'center' },
});
