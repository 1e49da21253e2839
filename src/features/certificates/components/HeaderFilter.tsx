import type { ComponentProps } from 'react';

import { FilterButton, FilterSheet, HeaderRight, useBoolean } from '@/components';

type Props<Filter> = Omit<ComponentProps<typeof FilterSheet<Filter>>, 'visible' | 'onClose'>;

/** The top bar's filter button with the sheet that it opens. */
export function HeaderFilter<Filter>(props: Props<Filter>) {
  const [isOpen, sheet] = useBoolean();
  return (
    <>
      <HeaderRight>
        <FilterButton onPress={sheet.on} testID={props.testID} />
      </HeaderRight>
      <FilterSheet {...props} visible={isOpen} onClose={sheet.off} />
    </>
  );
}
