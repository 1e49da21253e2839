/*
 * Lets the user edit the events filter in a sheet, with checkboxes for the choices and a period
 * picker for the moment. It keeps no filter of its own: changes go out through `onChange`, and the
 * new filter comes back in as a prop. The same filter and callback go to `useChoiceGroups`, which
 * supplies the checkbox groups.
 */
import { startOfDay } from 'date-fns/startOfDay';

import { CheckboxFilter, FilterSheet, PeriodFilter, radioOptions } from '@/components';
import { useTranslation } from '@/i18n';
import { formatISODate } from '@/shared/dates';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';

import { emptyFilter, type EventMoment, type EventsFilterState, momentFor, MOMENTS } from '../filter';
import { useChoiceGroups } from '../useChoiceGroups';

type Props = {
  visible: boolean;
  onClose: () => void;
  filter: EventsFilterState;
  onChange: (filter: EventsFilterState) => void;
  count?: number;
  isCounting: boolean;
  testID?: string;
};

/**
 * The props that aren't named here go to the sheet as they are; they are also the base for the
 * test ids below.
 */
export function EventsFilter({ filter, onChange, ...sheet }: Props) {
  const { t } = useTranslation('events');
  const now = useNow();
  const groups = useChoiceGroups(filter, onChange);
  const moment = filter.selectedMoment;
  // Replaces the whole moment, so a change to one date has to spread the old moment to keep the
  // key and the other date.
  const setMoment = (selectedMoment: EventMoment) => onChange({ ...filter, selectedMoment });
  const moments = MOMENTS.map((key) => ({ key, label: t(`filter.moments.options.${key}`) }));
  // Unwraps the id, because props such as `optionsTestID` take a plain text and not an object to
  // spread.
  const id = (part: string) => tID(part, sheet).testID;
  const section = (name: keyof typeof groups) => ({
    title: groups[name].title,
    options: groups[name].items,
    testID: id(`filter.${name}`),
  });

  // The types are left out while there are none to choose from. Choosing "period" on 7 May stores
  // 7 to 14 May as a start, after which each date setter changes one side.
  return (
    <FilterSheet
      {...sheet}
      value={filter}
      onRestore={onChange}
      onClear={() => onChange(emptyFilter)}
      testIDs={{ header: id('filter') }}
    >
      {groups.types.items.length > 0 && (
        <CheckboxFilter
          {...section('types')}
          showAllLink="always"
          showAllTexts={{ all: t('filter.types.show.all.value'), less: t('filter.types.show.less.value') }}
          showAllTestID="filter.types.showAll"
        />
      )}
      <PeriodFilter
        title={t('filter.moments.header.title')}
        options={radioOptions(moments, moment.key, (key) => setMoment(momentFor(key, now)))}
        texts="events:filter.moments"
        customKey="period"
        startDate={moment.start}
        endDate={moment.end}
        minimumEnd={startOfDay(now)}
        setStartDate={(date) => setMoment({ ...moment, start: formatISODate(date) })}
        setEndDate={(date) => setMoment({ ...moment, end: formatISODate(date) })}
        testID={id('filter.moments')}
        optionsTestID={id('filter.moment')}
        testIDs={{
          start: id('filter.period'),
          end: id('filter.period'),
          startLabel: id('filter.period.title'),
          endLabel: id('filter.period.title'),
        }}
      />
      <CheckboxFilter {...section('audienceTypes')} />
      <CheckboxFilter {...section('benefits')} />
      <CheckboxFilter {...section('prices')} />
    </FilterSheet>
  );
}
