import { Modal, type ModalProps } from '@/kit/modal/Modal';
import { DateTimePicker, type DateTimePickerProps, isPickerDialog } from '@/platform/dateTimePicker';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';

import { DateField, type DateFieldProps } from './DateField';

export type DatePickerProps = DateFieldProps &
  Pick<DateTimePickerProps, 'minimumDate' | 'maximumDate'> &
  Pick<ModalProps, 'closeLabel' | 'closeAccessibilityLabel'> & {
    /** The picker's initial date while none is selected. Default: today. */
    initialDate?: Date;
    /** An inline picker calls this on every change. */
    setInputDate?: (date: Date) => void;
  };

/** A date field with the native picker. */
export function DatePicker({
  initialDate,
  setInputDate,
  minimumDate,
  maximumDate,
  closeLabel,
  closeAccessibilityLabel,
  ...field
}: DatePickerProps) {
  const [isOpen, { on: open, off: close }] = useBoolean();
  const picker = (
    <DateTimePicker
      mode="date"
      value={field.inputDate ?? initialDate ?? new Date()}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      label={field.accessibilityLabel}
      onChange={(_event, date) => {
        if (isPickerDialog) close();
        if (date) setInputDate?.(date);
      }}
      testID={isPickerDialog ? tID('datepicker.date-time-picker').testID : 'dateTimePicker'}
    />
  );
  return (
    <>
      <DateField {...field} onOpen={open} />
      {isPickerDialog ? (
        isOpen && picker
      ) : (
        <Modal
          isVisible={isOpen}
          onBackPress={close}
          closeLabel={closeLabel}
          closeAccessibilityLabel={closeAccessibilityLabel}
          accessibilityLabel={field.accessibilityLabel}
          {...tID('datepicker', field)}
        >
          {picker}
        </Modal>
      )}
    </>
  );
}
