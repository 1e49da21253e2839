import { useState } from 'react';

import type { Named } from '../../records';
import { nameQuery } from '../../search';
import { useArea } from '../../useArea';

export type SportFilterState = {
  selectedSportBranch?: Named;
  /** The target audience of clubs, or the type of locations. */
  selectedChoice?: Named;
};

export type ListFilter = ReturnType<typeof useListFilter>;

/** The search text and filter of a list. Clearing the filter keeps `mainSportBranch`. */
export function useListFilter(mainSportBranch?: Named) {
  const area = useArea();
  const [search, setSearch] = useState('');
  const [filterState, setFilterState] = useState<SportFilterState>({});
  const branch = filterState.selectedSportBranch ?? mainSportBranch;
  return {
    search,
    setSearch,
    filterState,
    setFilterState,
    change: (choices: SportFilterState) => setFilterState({ ...filterState, ...choices }),
    clear: () => setFilterState({}),
    query: { ...area, sportBranchId: branch?.id, name: nameQuery(search) },
  };
}
