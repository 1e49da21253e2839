import type { ComponentProps } from 'react';

import { FilterButton, FilterSheet, HeaderRight, useBoolean } from '@/components';

type Props<Filter> = Omit<ComponentProps<typeof FilterSheet<Filter>>, 'visible' | 'onClose'> & {
  buttonTestID?: string;
};

/** The top bar's filter button with the sheet that it opens. */
export function HeaderFilter<Filter>({ buttonTestID, ...props }: Props<Filter>) {
  const [isOpen, sheet] = useBoolean();
  return (
    <>
      <HeaderRight>
        <FilterButton onPress={sheet.on} testID={buttonTestID} />
      </HeaderRight>
      <FilterSheet {...props} visible={isOpen} onClose={sheet.off} />
    </>
  );
}
