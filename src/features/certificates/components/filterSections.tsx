import { CheckboxFilter, checkboxOptions, RadioFilter, radioOptions } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

import type { Admission, Certificate } from '../api';
import {
  type AdmissionsFilterState,
  type AttestsFilterState,
  type ExpirationPeriod,
  periodTexts,
} from '../filters';
import { themePipe, typePipe } from '../grouping';
import { useThemeName } from '../hooks';

/** The options come from `items`, the whole list, so that they don't change with the filter. */
type Props<Item, Filter> = { items: Item[]; filter: Filter; onChange: (changes: Partial<Filter>) => void };

export function AdmissionsFilter({ items, filter, onChange }: Props<Admission, AdmissionsFilterState>) {
  const { t } = useTranslation();
  const themeName = useThemeName();
  const themes = themePipe(items).flatMap(({ key }) => (key ? { key, label: themeName(key) } : []));
  const periods = (Object.keys(periodTexts) as ExpirationPeriod[]).map((key) => ({
    key,
    label: t(periodTexts[key]),
  }));
  return (
    <>
      <RadioFilter
        title={t('admissions:filter.themes.label')}
        options={radioOptions(themes, filter.selectedTheme, (selectedTheme) => onChange({ selectedTheme }))}
        {...tID('admissions-filter.themes')}
      />
      <RadioFilter
        title={t('admissions:filter.expired.label')}
        options={radioOptions(periods, filter.selectedExpirationPeriod, (selectedExpirationPeriod) =>
          onChange({ selectedExpirationPeriod }),
        )}
        {...tID('admissions-filter.expired')}
      />
    </>
  );
}

export function AttestsFilter({ items, filter, onChange }: Props<Certificate, AttestsFilterState>) {
  const { t } = useTranslation('attests');
  const themeName = useThemeName();
  const types = typePipe(items).map(({ key, value }) => ({ key, label: `${key} (${value})` }));
  const themes = themePipe(items).flatMap(({ key, value }) =>
    key ? { key, label: `${themeName(key)} (${value})` } : [],
  );
  return (
    <>
      <CheckboxFilter
        title={t('filter.types.label')}
        options={checkboxOptions(types, filter.selectedTypes, (selectedTypes) => onChange({ selectedTypes }))}
        {...tID('attests-filter.types')}
      />
      <CheckboxFilter
        title={t('filter.themes.label')}
        options={checkboxOptions(themes, filter.selectedThemes, (selectedThemes) =>
          onChange({ selectedThemes }),
        )}
        {...tID('attests-filter.themes')}
      />
    </>
  );
}
