import { checkboxOptions } from '@/components';
import { useTranslation } from '@/i18n';
import { toggleValue } from '@/shared/lists';

import { useGetEventTypesQuery } from './api';
import { BENEFITS, type EventChoices, EVENTTYPE_AGEGROUPS, PRICES } from './filter';

/** The checkbox groups of the filter and of the preferences, each with a removable chip per selected key. */
export function useChoiceGroups<Value extends EventChoices>(value: Value, onChange: (value: Value) => void) {
  const { t } = useTranslation('events');
  const { data: terms = [] } = useGetEventTypesQuery();

  function group(field: keyof EventChoices, title: string, choices: { key: string; label: string }[]) {
    const select = (keys: string[]) => onChange({ ...value, [field]: keys });
    return {
      title,
      items: checkboxOptions(choices, value[field], select),
      chips: value[field].map((key) => ({
        label: choices.find((choice) => choice.key === key)?.label ?? '',
        onDelete: () => select(toggleValue(key, value[field])),
      })),
    };
  }

  return {
    types: group(
      'selectedTypes',
      t('filter.types.header.title'),
      terms.map(({ id, label }) => ({ key: id, label })),
    ),
    audienceTypes: group(
      'selectedAudienceTypes',
      t('filter.audienceTypes.header.title'),
      EVENTTYPE_AGEGROUPS.map((key) => ({ key, label: t(`filter.audienceTypes.options.${key}`) })),
    ),
    benefits: group(
      'selectedBenefits',
      t('filter.benefits.header.title'),
      BENEFITS.map((key) => ({ key, label: t(`filter.benefits.options.${key}`) })),
    ),
    prices: group(
      'selectedPrices',
      t('filter.prices.header.title'),
      PRICES.map((key) => ({ key, label: t(`filter.prices.options.${key}`) })),
    ),
  };
}
