import { useState } from 'react';

import { KsUiButton } from '@/kit/second';
import { useBoolean } from '@/shared/hooks/useBoolean';

import { CheckboxFilter } from './choiceFilters';
import { FilterSheet } from './FilterSheet';
import { checkboxOptions, radioOptions } from './options';
import { PeriodFilter } from './PeriodFilter';

const choices = (...labels: string[]) => labels.map((label) => ({ key: label, label }));
const types = choices('Concert', 'Cursus', 'Film', 'Markt', 'Sport', 'Theater', 'Wandeling', 'Workshop');
const periods = choices('Vandaag', 'Deze week', 'In deze periode', 'Alle');

type Filter = { types: string[]; period: string; start?: Date; end?: Date };
const cleared: Filter = { types: [], period: 'Alle' };

function Example({ isCounting }: { isCounting?: boolean }) {
  const [isOpen, sheet] = useBoolean();
  const [filter, setFilter] = useState(cleared);
  const change = (changes: Partial<Filter>) => setFilter({ ...filter, ...changes });
  return (
    <>
      <KsUiButton onPress={sheet.on}>Open de filter</KsUiButton>
      <FilterSheet
        visible={isOpen}
        onClose={sheet.off}
        value={filter}
        onRestore={setFilter}
        onClear={() => setFilter(cleared)}
        count={isCounting ? undefined : filter.types.length || types.length}
        isCounting={isCounting}
      >
        <CheckboxFilter
          title="Wat"
          showAllLink="whenLong"
          options={checkboxOptions(types, filter.types, (types) => change({ types }))}
        />
        <PeriodFilter
          title="Wanneer"
          options={radioOptions(periods, filter.period, (period) => change({ period }))}
          texts="events:filter.moments"
          customKey="In deze periode"
          startDate={filter.start}
          endDate={filter.end}
          setStartDate={(start) => change({ start })}
          setEndDate={(end) => change({ end })}
        />
      </FilterSheet>
    </>
  );
}

export default [
  { title: 'Met aantal resultaten', render: () => <Example /> },
  { title: 'Tijdens het tellen', render: () => <Example isCounting /> },
];
