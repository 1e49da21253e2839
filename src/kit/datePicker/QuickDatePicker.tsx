import { StyleSheet, View } from 'react-native';

import { QuickCalendar, type QuickCalendarProps } from '@/kit/calendar/QuickCalendar';
import { Modal } from '@/kit/modal/Modal';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';

import { DateField } from './DateField';
import type { DatePickerProps } from './DatePicker';

type Props = Omit<DatePickerProps, 'minimumDate' | 'maximumDate'> &
  Pick<QuickCalendarProps, 'pills' | 'excluded' | 'minYear' | 'maxYear'>;

/** A date field with the kit's calendar and its quick choices. */
export function QuickDatePicker({
  initialDate,
  setInputDate,
  closeLabel,
  pills,
  excluded,
  minYear,
  maxYear,
  ...field
}: Props) {
  const [isOpen, { on: open, off: close }] = useBoolean();
  return (
    <>
      <DateField {...field} onOpen={open} />
      <Modal
        isVisible={isOpen}
        onBackPress={close}
        closeLabel={closeLabel}
        accessibilityLabel={field.accessibilityLabel}
        {...tID('datepicker', field)}
      >
        <View style={styles.upToTheEdges}>
          <QuickCalendar
            initialDate={field.inputDate ?? initialDate}
            pills={pills}
            excluded={excluded}
            minYear={minYear}
            maxYear={maxYear}
            onChange={(date) => {
              close();
              setInputDate?.(date);
            }}
          />
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ upToTheEdges: { margin: -15, marginBottom: 0 } });
