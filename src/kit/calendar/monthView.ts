import { addDays } from 'date-fns/addDays';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { eachWeekOfInterval } from 'date-fns/eachWeekOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';

/** The month that a calendar shows; January is 0. */
export type MonthView = { month: number; year: number };

export const monthOf = (date: Date): MonthView => ({ month: date.getMonth(), year: date.getFullYear() });

export const moveByMonths = ({ month, year }: MonthView, months: number) =>
  monthOf(new Date(year, month + months));

/** Whole weeks from Monday, including days of the adjacent months. */
export function weeksInView({ month, year }: MonthView) {
  const start = new Date(year, month);
  return eachWeekOfInterval({ start, end: endOfMonth(start) }).map((monday) =>
    eachDayOfInterval({ start: monday, end: addDays(monday, 6) }),
  );
}

/** The selectable years, always including the displayed one. */
export function yearsToChoose({ from, to, onView }: { from: number; to: number; onView: number }) {
  const years = new Set([onView]);
  for (let year = from; year <= to; year++) years.add(year);
  return [...years].sort((one, other) => one - other).map((year) => ({ label: String(year), value: year }));
}
