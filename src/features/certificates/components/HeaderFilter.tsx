import type { ReactNode } from 'react';

import { FilterButton, FilterSheet, HeaderRight } from '@/components';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';

import type { FilterState } from '../hooks';

type Props<Filter> = {
  list: 'admissions' | 'attests';
  state: FilterState<Filter>;
  count?: number;
  children: ReactNode;
};

/** The top bar's filter button with the sheet that it opens. */
export function HeaderFilter<Filter>({ list, state, ...props }: Props<Filter>) {
  const [isOpen, sheet] = useBoolean();
  const id = tID(`${list}-overview`);
  return (
    <>
      <HeaderRight>
        <FilterButton onPress={sheet.on} {...id} />
      </HeaderRight>
      <FilterSheet
        {...props}
        visible={isOpen}
        onClose={sheet.off}
        value={state.filter}
        onRestore={state.setFilter}
        onClear={state.clear}
        testIDs={{ header: `${list}-filter`, submit: `${list}-filter` }}
        {...id}
      />
    </>
  );
}
