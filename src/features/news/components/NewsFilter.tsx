import { CheckboxFilter, FilterSheet, PeriodFilter, radioOptions } from '@/components';
import { useTranslation } from '@/i18n';
import { formatISODate } from '@/shared/dates';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';

import {
  DATE_OPTIONS,
  dateSelectionFor,
  emptyFilter,
  type NewsDateSelection,
  type NewsFilterState,
} from '../filter';
import { useCategoryOptions } from '../useCategoryOptions';

type Props = {
  visible: boolean;
  onClose: () => void;
  filter: NewsFilterState;
  onChange: (filter: NewsFilterState) => void;
  testID?: string;
};

export function NewsFilter({ filter, onChange, ...sheet }: Props) {
  const { t } = useTranslation('news');
  const now = useNow();
  const categories = useCategoryOptions(filter, onChange);
  const dates = DATE_OPTIONS.map((key) => ({ key, label: t(`filter.dates.options.${key}`) }));
  const id = (part: string) => tID(part, sheet).testID;
  const selection = filter.selectedDate;
  const select = (selectedDate: NewsDateSelection) => onChange({ ...filter, selectedDate });

  return (
    <FilterSheet
      {...sheet}
      value={filter}
      onRestore={onChange}
      onClear={() => onChange(emptyFilter)}
      applyLabel={t('common:general.filter.title.value')}
      testIDs={{ header: id('filter'), submit: id('filter.categories.submit') }}
    >
      <PeriodFilter
        title={t('filter.dates.title')}
        options={radioOptions(dates, selection.key, (key) => select(dateSelectionFor(key, now)))}
        texts="news:filter.dates"
        customKey="period"
        startDate={selection.start}
        endDate={selection.end}
        setStartDate={(date) => select({ ...selection, start: formatISODate(date) })}
        setEndDate={(date) => select({ ...selection, end: formatISODate(date) })}
        testID={id('filter.dates')}
        testIDs={{
          start: id('filter.period.start'),
          end: id('filter.period.end'),
          startLabel: id('filter.period.start.label'),
          endLabel: id('filter.period.end.label'),
        }}
      />
      {categories.length > 0 && (
        <CheckboxFilter
          title={t('filter.categories.title')}
          options={categories}
          testID={id('filter.categories')}
        />
      )}
    </FilterSheet>
  );
}
