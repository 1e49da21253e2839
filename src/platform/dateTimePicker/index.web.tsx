import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { type CSSProperties, useState } from 'react';

import { useFontScale } from '../display';
import type { DateTimePickerProps } from './types';

export type { DateTimePickerEvent, DateTimePickerProps } from './types';

export const isPickerDialog = false;

const patterns = { date: 'yyyy-MM-dd', time: 'HH:mm' };
// A half-typed year is a valid but very early date, which must not count as a selection.
const earliest = new Date(1900, 0);
const latest = new Date(9999, 11, 31);

export function DateTimePicker({ mode, value, onChange, label, testID, ...limits }: DateTimePickerProps) {
  const { minimumDate = earliest, maximumDate = latest } = limits;
  const asText = (date: Date) => format(date, patterns[mode]);
  const given = asText(value);
  const [typed, setTyped] = useState({ over: given, text: given });

  const type = ({ validity, value: text }: HTMLInputElement) => {
    setTyped({ over: given, text });
    if (!text || !validity.valid) return;
    onChange({ type: 'set' }, parseISO(mode === 'date' ? text : `${asDay(value)}T${text}`));
  };
  return (
    <input
      type={mode}
      lang="nl-BE"
      aria-label={label}
      min={mode === 'date' ? asText(minimumDate) : undefined}
      max={mode === 'date' ? asText(maximumDate) : undefined}
      value={typed.over === given ? typed.text : given}
      onChange={(event) => type(event.target)}
      style={{ ...look, width: mode === 'date' ? '100%' : undefined, fontSize: 16 * useFontScale() }}
      data-testid={testID}
    />
  );
}

const asDay = (date: Date) => format(date, patterns.date);

const look: CSSProperties = {
  boxSizing: 'border-box',
  minHeight: 44,
  padding: '0 10px',
  border: '1px solid #8695a8',
  borderRadius: 3,
  backgroundColor: 'white',
  fontFamily: 'system-ui, sans-serif',
};
