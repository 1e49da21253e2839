import { startOfDay } from 'date-fns/startOfDay';

import { CheckboxFilter, FilterSheet, PeriodFilter, radioOptions } from '@/components';
import { useNow } from '@/components/hooks';
import { useTranslation } from '@/i18n';
import { formatISODate } from '@/shared/dates';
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

export function EventsFilter({ filter, onChange, ...sheet }: Props) {
  const { t } = useTranslation('events');
  const now = useNow();
  const groups = useChoiceGroups(filter, onChange);
  const moment = filter.selectedMoment;
  const setMoment = (selectedMoment: EventMoment) => onChange({ ...filter, selectedMoment });
  const moments = MOMENTS.map((key) => ({ key, label: t(`filter.moments.options.${key}`) }));
  const section = (name: keyof typeof groups) => ({
    title: groups[name].title,
    options: groups[name].items,
    ...tID(`filter.${name}`, sheet),
  });

  return (
    <FilterSheet {...sheet} value={filter} onRestore={onChange} onClear={() => onChange(emptyFilter)}>
      {groups.types.items.length > 0 && <CheckboxFilter {...section('types')} showAllLink="always" />}
      <PeriodFilter
        title={t('filter.moments.header.title')}
        options={radioOptions(moments, moment.key, (key) => setMoment(momentFor(key, now)))}
        customKey="period"
        start={moment.start}
        end={moment.end}
        minimumEnd={startOfDay(now)}
        onChangeStart={(date) => setMoment({ ...moment, start: formatISODate(date) })}
        onChangeEnd={(date) => setMoment({ ...moment, end: formatISODate(date) })}
        {...tID('filter.moments', sheet)}
      />
      <CheckboxFilter {...section('audienceTypes')} />
      <CheckboxFilter {...section('benefits')} />
      <CheckboxFilter {...section('prices')} />
    </FilterSheet>
  );
}
