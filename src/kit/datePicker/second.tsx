import { useTranslation } from '@/i18n';

import { DatePicker, type DatePickerProps } from './DatePicker';

export const SecondDatePicker = (
  props: Omit<
    DatePickerProps,
    'closeLabel' | 'closeAccessibilityLabel' | 'iconSize' | 'modAddonAlt' | 'size'
  >,
) => (
  <DatePicker
    {...props}
    iconSize={24}
    closeAccessibilityLabel={useTranslation().t('modal.close.a11yLabel')}
  />
);
