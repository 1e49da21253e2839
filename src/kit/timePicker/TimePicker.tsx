import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/kit/base/Pressable';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { DateTimePicker, type DateTimePickerProps, isPickerDialog } from '@/platform/dateTimePicker';
import { Text } from '@/platform/text';
import { DateFormats, formatDateFull } from '@/shared/dates';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';

const { colorsRaw, spacing, textStyles } = ksUiTheme;

type Props = {
  value: Date;
  /** Called on every picker event, without a date when the dialog is dismissed. */
  onChangeTime: DateTimePickerProps['onChange'];
  timeLabel?: string;
  accessibilityLabel?: string;
};

/** A labelled time field with the native picker. */
export function TimePicker({ value, onChangeTime, timeLabel, accessibilityLabel = timeLabel }: Props) {
  const [isOpen, { on: open, off: close }] = useBoolean(!isPickerDialog);
  const text = useThemeAwareObject(textStyles);
  const time = formatDateFull(value, DateFormats.TIME);
  return (
    <View style={styles.row}>
      <Text
        aria-label={accessibilityLabel}
        style={[text['body-small'], text.fontRegular, styles.label]}
        {...tID('time-picker.label.time')}
      >
        {timeLabel}
      </Text>
      <View style={styles.chooser} {...tID('time-picker.selector')}>
        {isPickerDialog && (
          <Pressable
            role="button"
            aria-label={[time, accessibilityLabel].filter(Boolean).join(', ')}
            onPress={open}
            hitSlop={15}
            style={styles.time}
          >
            <Text style={text['body-xsmall']}>{time}</Text>
          </Pressable>
        )}
        {isOpen && (
          <DateTimePicker
            mode="time"
            value={value}
            label={accessibilityLabel}
            onChange={(event, date) => {
              if (isPickerDialog) close();
              onChangeTime(event, date);
            }}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing['ks-spacing-xsmall'],
    marginTop: spacing['ks-spacing-xsmall'],
  },
  label: { flexShrink: 1, marginBottom: 0, fontSize: 18 },
  chooser: { flexGrow: 1, alignItems: 'flex-end' },
  time: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: spacing['ks-spacing-xsmall'],
    borderRadius: 5,
    backgroundColor: colorsRaw['ks-white'],
  },
});
