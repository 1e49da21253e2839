import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';

export type Period = { start: Date; end: Date };

const fromMonday = { weekStartsOn: 1 } as const;

export const getWeekRange = (date: Date): Period => ({
  start: startOfWeek(date, fromMonday),
  end: endOfWeek(date, fromMonday),
});

/** The days in a month's grid, which starts and ends with whole weeks. */
export const getMonthGridRange = (month: Date): Period => ({
  start: getWeekRange(startOfMonth(month)).start,
  end: getWeekRange(endOfMonth(month)).end,
});

export const isInPeriod = (date: Date, { start, end }: Period) => date >= start && date <= end;

/** Reads a route param. A date without a time is a local day; anything unreadable counts as absent. */
export function parseOverviewDate(param: unknown) {
  const date = typeof param === 'string' && /^\d{4}-\d\d-\d\d/.test(param) ? parseISO(param) : undefined;
  return isValid(date) ? date : undefined;
}
