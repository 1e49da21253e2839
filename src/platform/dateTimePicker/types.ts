/** The native date or time picker: in Dutch, with weeks from Monday and a 24-hour clock. */
export type DateTimePickerProps = {
  mode: 'date' | 'time';
  /** The initial value. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Called on each selection, and without a date when the dialog is dismissed. */
  onChange: (event: DateTimePickerEvent, date?: Date) => void;
  /** The accessibility label. */
  label?: string;
  testID?: string;
};

export type DateTimePickerEvent = { type: 'set' | 'dismissed' };
