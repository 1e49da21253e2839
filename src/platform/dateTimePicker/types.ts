/** The system's own way to pick a date or a time, in Dutch, with weeks from Monday and 24 hours. */
export type DateTimePickerProps = {
  mode: 'date' | 'time';
  /** What it starts with. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Each pick. A dialog that is dismissed reports that, without a date. */
  onChange: (event: DateTimePickerEvent, date?: Date) => void;
  /** What is picked here, for screen readers. */
  label?: string;
  testID?: string;
};

export type DateTimePickerEvent = { type: 'set' | 'dismissed' };
