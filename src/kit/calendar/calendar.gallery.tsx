import { addDays } from 'date-fns/addDays';
import { useState } from 'react';

import { KsUiIcon } from '@/kit/icon';
import { formatISODate, WEEK_DAYS } from '@/shared/dates';

import { Calendar } from './Calendar';
import { QuickCalendar } from './QuickCalendar';

const inDays = (days: number) => addDays(new Date(), days);

function WasteCalendar() {
  const [active, setActive] = useState(inDays(2));
  const soon = formatISODate(inDays(2));
  const later = formatISODate(inDays(5));
  const rest = { colors: ['#333332'], labels: ['Restafval'] };
  const several = { colors: ['#ffe615', '#8bae00', '#0055cc'], labels: ['Papier', 'Glas', 'Pmd'] };
  return (
    <Calendar
      active={active}
      onChange={setActive}
      bullets={{ [soon]: rest, [later]: several }}
      notificationIconComponents={{
        [later]: <KsUiIcon name="alert-circle-filled" color="#d2373c" />,
      }}
      translatedDays={WEEK_DAYS}
    />
  );
}

function FreeDays() {
  const [active, setActive] = useState<Date>();
  return (
    <Calendar
      active={active}
      highlighted={[1, 2, 6, 8, 9].map(inDays)}
      onChange={(date, { isHighlighted }) => isHighlighted && setActive(date)}
    />
  );
}

export default [
  { title: 'Maandkalender met punten en pictogram', render: () => <WasteCalendar /> },
  { title: 'Alleen gemarkeerde dagen zijn te kiezen', render: () => <FreeDays /> },
  {
    title: 'Snel kiezen en bevestigen',
    render: () => (
      <QuickCalendar
        excluded={[1, 2, 7].map(inDays)}
        pills={[1, 2, 4].map((numberOfWeeks) => ({
          label: numberOfWeeks === 1 ? 'Over 1 week' : `Over ${numberOfWeeks} weken`,
          numberOfWeeks,
        }))}
      />
    ),
  },
];
