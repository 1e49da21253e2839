import { FlashList } from '@shopify/flash-list';

import type { ListProps } from './types';

/** A list of any length: it draws the rows around the view, and uses their views again for the next rows. */
export const List = <Item,>({ onOffset, ...props }: ListProps<Item>) => (
  <FlashList
    // When on, rows that arrive above the first one end up out of view.
    maintainVisibleContentPosition={{ disabled: true }}
    {...props}
    showsVerticalScrollIndicator={false}
    scrollEventThrottle={16}
    onScroll={(event) => onOffset?.(event.nativeEvent.contentOffset.y)}
  />
);
