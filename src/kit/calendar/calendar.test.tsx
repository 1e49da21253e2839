import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { formatISODate } from '@/shared/dates';

import { Calendar } from './Calendar';
import { weeksInView } from './monthView';
import { QuickCalendar } from './QuickCalendar';

const day = (date: number, month = 2) => new Date(2025, month, date);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 5, 14, 30) }));

test.each([
  [{ month: 1, year: 2027 }, 4, '2027-02-01', '2027-02-28'],
  [{ month: 11, year: 2024 }, 6, '2024-11-25', '2025-01-05'],
])('the month %j shows in %i whole weeks from Monday', (view, count, first, last) => {
  const weeks = weeksInView(view);
  expect(weeks).toHaveLength(count);
  expect([weeks[0]![0]!, weeks.at(-1)![6]!].map(formatISODate)).toEqual([first, last]);
});

test('the month calendar labels its marks, reports presses and changes month', () => {
  const onChange = jest.fn();
  const onViewChange = jest.fn();
  render(
    <Calendar
      month={0}
      year={2025}
      active={day(6, 0)}
      highlighted={['2025-01-07']}
      bullets={{ '2025-01-06': { colors: ['#333332'], labels: ['Restafval'] } }}
      onChange={onChange}
      onViewChange={onViewChange}
    />,
  );
  press('Gekozen, Restafval, 6 Januari 2025');
  press('Gemarkeerd, 7 Januari 2025');
  expect(onChange.mock.calls).toEqual([
    [day(6, 0), { isActive: true, isHighlighted: false, isToday: false }],
    [day(7, 0), { isActive: false, isHighlighted: true, isToday: false }],
  ]);

  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  press('Vorige maand');
  expect(onViewChange).toHaveBeenLastCalledWith({ month: 11, year: 2024 });
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['December 2024']);
  screen.getByRole('button', { name: '1 December 2024' });
});

test('the quick calendar skips excluded days and reports the confirmed date', () => {
  const onChange = jest.fn();
  const onViewChange = jest.fn();
  const draw = () => (
    <QuickCalendar
      excluded={[day(19), day(20)]}
      pills={[{ label: 'Over 2 weken', numberOfWeeks: 2 }]}
      onChange={(date) => onChange(formatISODate(date))}
      onViewChange={(view) => onViewChange(view)}
    />
  );
  render(draw());
  const confirm = () => {
    press('Toepassen');
    return onChange.mock.lastCall[0];
  };
  const pill = () => screen.getByRole('checkbox', { name: 'Over 2 weken' });

  expect(confirm()).toBe('2025-03-05');
  fireEvent.press(pill());
  expect(confirm()).toBe('2025-03-21');
  expect(pill()).toBeChecked();
  fireEvent.press(pill());
  expect(confirm()).toBe('2025-03-05');

  press('Volgende maand');
  screen.rerender(draw());
  press('31 Maart 2025');
  expect(onViewChange).toHaveBeenLastCalledWith({ month: 2, year: 2025 });
});
