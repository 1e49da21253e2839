import { FlashList } from '@shopify/flash-list';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { putInOrder, settle } from './rowOrder';
import type { ListProps, ListRef } from './types';

/** The browser's list renders rows in batches and further ahead, which is cheaper than one by one. */
export function List<Item>({ ref, onOffset, ...props }: ListProps<Item>) {
  const list = useRef<ListRef<Item>>(null);
  useImperativeHandle(ref, () => list.current as ListRef<Item>);
  const follow = useEffectEvent((offset: number) => onOffset?.(offset));
  useEffect(() => {
    const view: HTMLElement = list.current?.getScrollableNode();
    const onScroll = () => follow(view.scrollTop);
    view.addEventListener('scroll', onScroll, { passive: true });
    return () => view.removeEventListener('scroll', onScroll);
  }, []);

  return (
    <FlashList
      maintainVisibleContentPosition={{ disabled: true }}
      {...props}
      ref={list}
      showsVerticalScrollIndicator={false}
      // About one new row per batch at a fast scroll: two rows no longer fit in a frame of a slow processor.
      scrollEventThrottle={50}
      drawDistance={500}
      CellRendererComponent={Row}
    />
  );
}

function Row({ index, ref, ...props }: ViewProps & { index: number; ref?: Ref<View> }) {
  const row = useRef<View>(null);
  useImperativeHandle(ref, () => row.current as View);
  useLayoutEffect(() => putInOrder(row.current as unknown as HTMLElement, index), [index]);
  return <View ref={row} onFocus={settle} {...props} />;
}
