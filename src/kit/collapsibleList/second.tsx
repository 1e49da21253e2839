import { useIsLandscape } from '@/shared/hooks/useIsLandscape';

import { CollapsibleList, type CollapsibleListProps } from './CollapsibleList';

/** On its side a phone shows too little of the header for a title. */
export const SecondCollapsibleList = <Item,>(props: CollapsibleListProps<Item>) => (
  <CollapsibleList isTitleAlwaysShown={useIsLandscape()} {...props} />
);
