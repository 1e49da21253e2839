import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

import { platformProps } from './platformProps';

export type ListRef<Item> = FlashListRef<Item>;
export type ListProps<Item> = Omit<FlashListProps<Item>, 'CellRendererComponent'> & {
  ref?: Ref<ListRef<Item>>;
};

/** A list of any length: it draws the rows around the view, and uses their views again for the next rows. */
export const List = <Item,>(props: ListProps<Item>) => (
  <FlashList {...platformProps} {...props} showsVerticalScrollIndicator={false} />
);
