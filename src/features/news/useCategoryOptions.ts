/*
 * Turns the fetched news categories into checkboxes and writes each change back into the caller's
 * selection.
 */
import { checkboxOptions } from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';

import { useGetNewsCategoriesQuery } from './api';

type Selection = { selectedCategories: string[]; selectedTenants: string[] };

/** The checkboxes under "Categorie": the categories and, outside the regional edition, the regional government. */
export function useCategoryOptions<Value extends Selection>(value: Value, onChange: (value: Value) => void) {
  const { t } = useTranslation('news');
  // Until categories have arrived the list is empty, so at most the government option is offered.
  const { data = [] } = useGetNewsCategoriesQuery();
  const categories = data.map(({ category, label }) => ({ key: category, label }));
  const tenants = isKestria()
    ? []
    : [{ key: 'government', label: t('filter.categories.options.government') }];
  // Each group replaces only its own list of keys. The spread keeps the other list and any further
  // fields of Value.
  return [
    ...checkboxOptions(categories, value.selectedCategories, (keys) =>
      onChange({ ...value, selectedCategories: keys }),
    ),
    ...checkboxOptions(tenants, value.selectedTenants, (keys) =>
      onChange({ ...value, selectedTenants: keys }),
    ),
  ];
}
