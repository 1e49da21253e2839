import { CheckboxFilter, FilterSheet, PeriodFilter, radioOptions } from '@/components';
import { useNow } from '@/components/hooks';
import { useTranslation } from '@/i18n';
import { formatISODate } from '@/shared/dates';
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
  const selection = filter.selectedDate;
  const select = (selectedDate: NewsDateSelection) => onChange({ ...filter, selectedDate });

  return (
    <FilterSheet
      {...sheet}
      value={filter}
      onRestore={onChange}
      onClear={() => onChange(emptyFilter)}
      applyLabel={t('common:general.filter.title.value')}
    >
      <PeriodFilter
        title={t('filter.dates.title')}
        options={radioOptions(dates, selection.key, (key) => select(dateSelectionFor(key, now)))}
        customKey="period"
        start={selection.start}
        end={selection.end}
        onChangeStart={(date) => select({ ...selection, start: formatISODate(date) })}
        onChangeEnd={(date) => select({ ...selection, end: formatISODate(date) })}
        {...tID('filter.dates', sheet)}
      />
      {categories.length > 0 && (
        <CheckboxFilter
          title={t('filter.categories.title')}
          options={categories}
          {...tID('filter.categories', sheet)}
        />
      )}
    </FilterSheet>
  );
}
