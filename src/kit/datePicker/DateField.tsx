import { StyleSheet, View } from 'react-native';

import { InputAddon } from '@/kit/input/InputAddon';
import { InputField, type InputFieldProps } from '@/kit/input/InputField';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { tID } from '@/shared/testId';

import { opensWith } from './opensWith';

export type DateFieldProps = Omit<
  InputFieldProps,
  'value' | 'modBorderLeftRadius' | 'modBorderRightRadius'
> & {
  inputDate?: Date | null;
  /** The label of both the calendar button and the field. */
  accessibilityLabel?: string;
  /** A tinted calendar button. */
  modAddonAlt?: boolean;
  iconSize?: number;
};

/** A date with a calendar button. Pressing either opens the picker. */
export function DateField({
  inputDate,
  onOpen,
  accessibilityLabel,
  modAddonAlt,
  size = 'normal',
  iconSize: givenIconSize,
  testID,
  ...field
}: DateFieldProps & { onOpen: () => void }) {
  const iconSize = givenIconSize ?? (size === 'large' ? 24 : 20);
  const ids = tID('datepicker', { testID });
  const open = field.modDisabled ? undefined : onOpen;
  return (
    <View style={[styles.row, !field.modSmall && styles.wide]}>
      <View style={styles.field}>
        <InputField
          aria-label={accessibilityLabel}
          {...field}
          {...opensWith(open, field.onFocus)}
          value={inputDate ? formatDateFull(inputDate, DateFormats.FULL_DATE_SLASH) : ''}
          showSoftInputOnFocus={false}
          size={size}
          modBorderLeftRadius
          style={size === 'large' && styles.openRight}
          {...ids}
        />
      </View>
      <InputAddon
        modPressable={!field.modDisabled}
        icon="calendar"
        iconSize={iconSize}
        size={size}
        modAlt={modAddonAlt}
        modBorderRightRadius
        accessibilityLabel={accessibilityLabel}
        onPress={open}
        {...ids}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wide: { minWidth: 150 },
  field: { flex: 1 },
  openRight: { borderRightWidth: 0 },
});
