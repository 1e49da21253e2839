import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

export type ListRef<Item> = FlashListRef<Item>;

export type ListProps<Item> = Omit<FlashListProps<Item>, 'CellRendererComponent' | 'onScroll'> & {
  /** Receives the scroll offset on every frame. */
  onOffset?: (offset: number) => void;
  ref?: Ref<ListRef<Item>>;
};
