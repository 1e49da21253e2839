import { useState } from 'react';

import { TimePicker } from './TimePicker';

function Reminder() {
  const [time, setTime] = useState(new Date(2026, 2, 5, 19, 30));
  return (
    <TimePicker timeLabel="Tijdstip" value={time} onChangeTime={(_event, date) => date && setTime(date)} />
  );
}

export default [{ title: 'Tijdstip', render: () => <Reminder /> }];
