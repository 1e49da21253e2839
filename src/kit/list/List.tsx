import { FlashList } from '@shopify/flash-list';

import type { ListProps } from './types';

/** A virtualised list that recycles its row views. */
export const List = <Item,>({ onOffset, ...props }: ListProps<Item>) => (
  <FlashList
    // When enabled, prepended rows end up out of view.
    maintainVisibleContentPosition={{ disabled: true }}
    {...props}
    showsVerticalScrollIndicator={false}
    scrollEventThrottle={16}
    onScroll={(event) => onOffset?.(event.nativeEvent.contentOffset.y)}
  />
);
