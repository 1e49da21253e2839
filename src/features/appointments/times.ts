import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { formatISO } from 'date-fns/formatISO';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { startOfWeek } from 'date-fns/startOfWeek';

import { formatISODate } from '@/shared/dates';
import type { AppointmentLocation } from '@/shared/records/appointments';

export type Month = { month: number; year: number };

const period = (start: Date, end: Date) => ({ startDate: formatISODate(start), endDate: formatISODate(end) });

export function daysOfMonth({ month, year }: Month) {
  const first = new Date(year, month);
  return period(first, endOfMonth(first));
}

/** The whole weeks that the calendar shows for a month. */
export function weeksOfMonth({ month, year }: Month) {
  const first = new Date(year, month);
  return period(startOfWeek(first), endOfWeek(endOfMonth(first)));
}

/** 24 lists, one per hour of the phone's day, with the slots rewritten in the phone's time zone. */
export function groupDatePerHour(slots: string[] = []) {
  const hours = Array.from({ length: 24 }, (): string[] => []);
  for (const slot of slots) {
    const start = parseISO(slot);
    if (isValid(start)) hours[start.getHours()]!.push(formatISO(start));
  }
  return hours;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const time = (hour: number, minute: number) =>
  `${twoDigits(hour < 24 ? hour : 0)}:${twoDigits(minute)}`;

/** A copy whose opening hours are dates. Don't put it in the store, which holds JSON only. */
export const locationWithDate = (location?: AppointmentLocation) =>
  location && {
    ...location,
    locationOpeningHours: location.locationOpeningHours?.map((hours) =>
      Object.fromEntries(Object.entries(hours).map(([key, text]) => [key, text && parseISO(text)])),
    ),
  };
