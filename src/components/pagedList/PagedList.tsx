import { type ReactElement, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConnectionAlert } from '@/components/connectionAlert';
import { UnexpectedError } from '@/components/errorScreen';
import { LoaderBox } from '@/components/loaderBox';
import { KsUiOffline } from '@/components/offlineTile';
import type { CollapsibleListProps } from '@/kit/collapsibleList/CollapsibleList';
import { KsUiContainer } from '@/kit/core';
import type { ListRef } from '@/kit/list/types';
import { KsUiCollapsibleHeaderList } from '@/kit/second';
import { useConnectionContext } from '@/shared/connection';
import type { Paged } from '@/store';
import { colorsRaw, rem } from '@/theme';

type Managed =
  | 'data'
  | 'errorComponent'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'onEndReached'
  | 'onRefresh'
  | 'refreshing';

type Props<Item> = Omit<CollapsibleListProps<Item>, Managed> & {
  list: Paged<Item>;
  /** Shown on grey when the first page has no items; usually an `EmptyPage`. */
  empty: ReactElement;
  /** Replaces the loader while the first page loads. */
  skeleton?: ReactElement;
  hasPullToRefresh?: boolean;
  offlineTestID?: string;
};

/** A list that loads its next page near the end and shows its own loading, empty, offline and failed states. */
export function PagedList<Item>({ list, empty, skeleton, hasPullToRefresh, ref, ...props }: Props<Item>) {
  const { offline } = useConnectionContext();
  const { status, queryKey } = list;

  const view = useRef<ListRef<Item>>(null);
  useImperativeHandle(ref, () => view.current as ListRef<Item>);
  useEffect(() => {
    view.current?.scrollToOffset({ offset: 0, animated: false });
  }, [queryKey]);

  const [isPulled, setIsPulled] = useState(false);
  async function refresh() {
    setIsPulled(true);
    await list.refetch();
    setIsPulled(false);
  }

  const offlineNotice = (
    <KsUiContainer>
      <KsUiOffline testID={props.offlineTestID} />
    </KsUiContainer>
  );
  const retryAlert = <ConnectionAlert onRetry={list.retry} testID={props.testID} />;
  const loader = <LoaderBox height={rem(10)} testID={props.testID} />;
  const hasRefreshFailed = list.isError && !list.isFetchNextPageError;
  const background = status === 'empty' && styles.emptyBackground;

  function footer() {
    if (list.isFetchingNextPage) return loader;
    return list.isFetchNextPageError ? retryAlert : <View style={styles.end} />;
  }

  return (
    <KsUiCollapsibleHeaderList
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.5}
      {...props}
      ref={view}
      data={list.items}
      onEndReached={list.nextPage}
      {...(hasPullToRefresh && { refreshing: isPulled, onRefresh: refresh })}
      containerStyle={[props.containerStyle, background]}
      contentContainerStyle={[props.contentContainerStyle, background]}
      ListHeaderComponent={
        <>
          {offlineNotice}
          {hasRefreshFailed && !offline && retryAlert}
          {props.ListHeaderComponent}
        </>
      }
      ListEmptyComponent={status === 'empty' ? empty : (skeleton ?? loader)}
      ListFooterComponent={footer()}
      errorComponent={
        status === 'failed' && (
          <>
            {offlineNotice}

            <UnexpectedError onRetry={list.retry} />
          </>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  end: { height: rem(4.2) },
  emptyBackground: { backgroundColor: colorsRaw['ks-athens-gray-blue'] },
});
