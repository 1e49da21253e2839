import { KsUiFilterList } from '@/components';
import { useTranslation } from '@/i18n';
import { formatLongDate } from '@/shared/dates';
import { tID } from '@/shared/testId';

import { emptyFilter, type NewsFilterState } from '../filter';
import { useCategoryOptions } from '../useCategoryOptions';

type Props = { filter: NewsFilterState; onChange: (filter: NewsFilterState) => void; testID?: string };

export function ActiveFilters({ filter, onChange, testID }: Props) {
  const { t } = useTranslation('news');
  const id = tID('active-filters', { testID });
  const pills = useCategoryOptions(filter, onChange)
    .filter(({ active }) => active)
    .map(({ key, label, toggle }) => ({ label, onDelete: toggle, ...tID(String(key), id) }));
  const { key, start, end } = filter.selectedDate;
  const datePill = {
    label:
      key === 'period'
        ? t('filter.dates.options.period_pill', { start: formatLongDate(start), end: formatLongDate(end) })
        : t(`filter.dates.options.${key}`),
    onDelete: () => onChange({ ...filter, selectedDate: emptyFilter.selectedDate }),
    ...tID(key, id),
  };
  return (
    <KsUiFilterList
      items={key === 'all' ? pills : [datePill, ...pills]}
      onClear={() => onChange(emptyFilter)}
      clearTexts={{
        value: t('common:general.filter.actions.clear.value'),
        a11yLabel: t('common:general.filter.actions.clear.a11yLabel'),
      }}
      {...id}
    />
  );
}
