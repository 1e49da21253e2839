import { useIsLandscape } from '@/shared/hooks/useIsLandscape';

import { CollapsibleList, type CollapsibleListProps } from './CollapsibleList';

/** In landscape too little of the header is visible, so the top bar always shows the title. */
export const SecondCollapsibleList = <Item,>(props: CollapsibleListProps<Item>) => (
  <CollapsibleList isTitleAlwaysShown={useIsLandscape()} {...props} />
);
