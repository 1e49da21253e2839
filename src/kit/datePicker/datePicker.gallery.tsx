import { addDays } from 'date-fns/addDays';
import { useState } from 'react';

import { DatePicker, type DatePickerProps } from './DatePicker';
import { QuickDatePicker } from './QuickDatePicker';

function Picker(props: DatePickerProps) {
  const [date, setDate] = useState(props.inputDate);
  return <DatePicker accessibilityLabel="Startdatum" {...props} inputDate={date} setInputDate={setDate} />;
}

function QuickPicker() {
  const [date, setDate] = useState<Date>();
  return (
    <QuickDatePicker
      size="large"
      modAddonAlt
      accessibilityLabel="Dag van de verhuizing"
      placeholder="Kies een dag"
      inputDate={date}
      setInputDate={setDate}
      excluded={[addDays(new Date(), 14)]}
      pills={[
        { label: 'Over 1 week', numberOfWeeks: 1 },
        { label: 'Over 2 weken', numberOfWeeks: 2 },
      ]}
    />
  );
}

export default [
  { title: 'Datumveld', render: () => <Picker inputDate={new Date(2026, 2, 5)} /> },
  { title: 'Zonder datum', render: () => <Picker placeholder="dd/mm/jjjj" maximumDate={new Date()} /> },
  { title: 'Fout', render: () => <Picker modError placeholder="dd/mm/jjjj" /> },
  { title: 'Uitgeschakeld', render: () => <Picker modDisabled inputDate={new Date(2026, 2, 5)} /> },
  { title: 'Groot, met snelle keuzes', render: () => <QuickPicker /> },
];
