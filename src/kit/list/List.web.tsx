import { FlashList } from '@shopify/flash-list';
import {
  type Ref,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewProps,
  View,
  type ViewInstance,
  type ViewProps,
} from 'react-native';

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
      renderScrollComponent={Scroller}
      CellRendererComponent={Row}
    />
  );
}

/** Renders new rows in a transition, which React spreads over several frames. */
const Scroller = ({ onScroll, ...props }: ScrollViewProps) => (
  <ScrollView {...props} onScroll={(event) => startTransition(() => onScroll?.(event))} />
);

function Row({ index, ref, onLayout, ...props }: ViewProps & { index: number; ref?: Ref<ViewInstance> }) {
  const row = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => row.current as ViewInstance);
  useLayoutEffect(() => putInOrder(row.current as unknown as HTMLElement, index), [index]);
  // The list reads only the size. A view's own `onLayout` would also walk its ancestors to find its position.
  const report = useEffectEvent(({ x, y, width, height }: DOMRect) =>
    onLayout?.({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent),
  );
  useEffect(() => {
    const observer = new ResizeObserver(([entry]) => report(entry!.contentRect));
    observer.observe(row.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, []);
  return <View ref={row} onFocus={settle} {...props} />;
}
