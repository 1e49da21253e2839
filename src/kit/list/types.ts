import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

export type ListRef<Item> = FlashListRef<Item>;

export type ListProps<Item> = Omit<FlashListProps<Item>, 'CellRendererComponent' | 'onScroll'> & {
  /** Hears at each frame how far the list has scrolled. */
  onOffset?: (offset: number) => void;
  ref?: Ref<ListRef<Item>>;
};
