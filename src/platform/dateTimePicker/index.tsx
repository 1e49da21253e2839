import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { setHours } from 'date-fns/setHours';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { AppLogger } from '../log';
import type { DateTimePickerProps } from './types';

export type { DateTimePickerEvent, DateTimePickerProps } from './types';

/** Whether the picker is a dialog that opens on mount, rather than an inline control. */
export const isPickerDialog = Platform.OS === 'android';

const Picker = isPickerDialog ? DialogPicker : ControlPicker;

/**
 * Hermes applies today's summer time to the years before 1970, and the phone doesn't. What is midnight for one is then
 * 23:00 of the day before for the other, so a date is passed as its noon.
 */
export const DateTimePicker = ({ value, ...props }: DateTimePickerProps) => (
  <Picker {...props} value={props.mode === 'date' ? setHours(value, 12) : value} />
);

function ControlPicker({ onChange, label, ...props }: DateTimePickerProps) {
  return (
    <NativePicker
      display={props.mode === 'date' ? 'inline' : 'default'}
      locale="nl-BE"
      themeVariant="light"
      accessibilityLabel={label}
      onValueChange={(_event, date) => onChange({ type: 'set' }, date)}
      {...props}
    />
  );
}

function DialogPicker({ onChange, mode, value, ...props }: DateTimePickerProps) {
  // The library's component would reopen the dialog on every render.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...props,
      mode,
      value,
      is24Hour: true,
      firstDayOfWeek: 1,
      onValueChange: (_event, date) => onChange({ type: 'set' }, date),
      onDismiss: () => onChange({ type: 'dismissed' }),
      onError: (error) => {
        AppLogger.error('The picker did not open:', error);
        onChange({ type: 'dismissed' });
      },
    }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);
  return null;
}
