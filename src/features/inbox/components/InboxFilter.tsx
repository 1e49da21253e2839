import {
  CheckboxFilter,
  checkboxOptions,
  FilterSheet,
  KsUiFilterList,
  PeriodFilter,
  radioOptions,
} from '@/components';
import { useTranslation } from '@/i18n';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';

import { type FilterState, initialFilterState, timeRanges, type TypeOption } from '../filter';

type FilterProps = {
  filter: FilterState;
  setFilter: (change: Partial<FilterState>) => void;
  testID?: string;
};

type Props = FilterProps & {
  visible: boolean;
  onClose: () => void;
  /** The number of matching items. */
  count: number;
  typeOptions?: TypeOption[];
  showLabelTypes?: boolean;
};

/** The filter sheet of both pages. */
export function InboxFilter({ filter, setFilter, typeOptions = [], showLabelTypes, ...sheet }: Props) {
  const { t } = useTranslation('inbox');
  const types = typeOptions.map(({ type, count }) => ({
    key: type as string,
    label: t(`filter.category.options.${type}`, { count }),
  }));
  const periods = timeRanges.map((key) => ({ key, label: t(`filter.period.${key}`) }));
  const labels = [
    { key: 'PAYMENT', label: t('filter.labelType.options.payment.label') },
    { key: 'REGISTERED_MAIL', label: t('filter.labelType.options.registeredMail.label') },
  ] as const;
  const period = tID('filter.period', sheet).testID;
  return (
    <FilterSheet
      {...sheet}
      value={filter}
      onRestore={setFilter}
      onClear={() => setFilter(initialFilterState)}
      testIDs={{ header: 'inbox-filter', submit: 'inbox-filter' }}
    >
      {types.length > 0 && (
        <CheckboxFilter
          title={t('filter.category.header.title')}
          a11yLabel={t('filter.category.header.a11yLabel')}
          options={checkboxOptions(types, filter.types, (chosen) => setFilter({ types: chosen }))}
          {...tID('filter.category', sheet)}
        />
      )}
      <PeriodFilter
        title={t('filter.date.label')}
        options={radioOptions(periods, filter.selectedPeriod, (selectedPeriod) =>
          setFilter({ selectedPeriod }),
        )}
        texts="inbox:filter"
        customKey="CUSTOM"
        startDate={filter.customPeriodStart}
        endDate={filter.customPeriodEnd}
        setStartDate={(customPeriodStart) => setFilter({ customPeriodStart })}
        setEndDate={(customPeriodEnd) => setFilter({ customPeriodEnd })}
        testID={period}
        labelTestID={tID('inbox-filter.years').testID}
        testIDs={{ start: period, end: period, startLabel: tID('filter.period.title', sheet).testID }}
      />
      {showLabelTypes && (
        <CheckboxFilter
          title={t('filter.labelType.header.title')}
          a11yLabel={t('filter.labelType.header.a11yLabel')}
          options={checkboxOptions(labels, filter.labelTypes, (labelTypes) => setFilter({ labelTypes }))}
          labelTestID={tID('filter.benefits', sheet).testID}
          {...tID('filter.labelType', sheet)}
        />
      )}
    </FilterSheet>
  );
}

/** The chosen period as a pill above the list. Removing it resets the whole filter. */
export function ActivePeriod({ filter, setFilter, testID }: FilterProps) {
  const { t } = useTranslation('inbox');
  const now = useNow();
  const { selectedPeriod, customPeriodStart, customPeriodEnd } = filter;
  if (selectedPeriod === 'ALL') return null;
  const dates = [customPeriodStart, customPeriodEnd].map((date) =>
    formatDateFull(date ?? now, DateFormats.FULL_DATE_SLASH),
  );
  const label = selectedPeriod === 'CUSTOM' ? dates.join(' - ') : t(`filter.period.${selectedPeriod}`);
  const reset = () => setFilter(initialFilterState);
  return <KsUiFilterList items={[{ label, onDelete: reset }]} onClear={reset} testID={testID} />;
}
