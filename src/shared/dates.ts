import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { formatRFC3339 } from 'date-fns/formatRFC3339';
import { isEqual } from 'date-fns/isEqual';
import { isSameDay } from 'date-fns/isSameDay';
import { isValid } from 'date-fns/isValid';
import { nlBE } from 'date-fns/locale/nl-BE';
import { parseISO } from 'date-fns/parseISO';
import { setDefaultOptions } from 'date-fns/setDefaultOptions';
import { startOfToday } from 'date-fns/startOfToday';
import { subMonths } from 'date-fns/subMonths';

import { type resources, translate } from '@/i18n';

// Weeks start on Monday in all date arithmetic.
setDefaultOptions({ weekStartsOn: 1 });

/** Date format patterns. The examples show Monday 5 May 2025, 09:05. */
export const DateFormats = {
  /** 05 mei */
  DAY_AND_SHORT_MONTH: 'dd MMM',
  /** 05/05/2025 */
  FULL_DATE_SLASH: 'dd/MM/yyyy',
  /** 05.05.2025 */
  FULL_DATE_DOTS: 'dd.MM.yyyy',
  /** 05.05.25 */
  FULL_DATE_SHORT_YEAR_DOTS: 'dd.MM.yy',
  /** 5 mei 2025 */
  FULL_DATE_WITH_FULL_MONTH_SPACE: 'd MMMM yyyy',
  /** maandag 5 mei 2025 */
  FULL_DATE_DETAILED: 'EEEE d LLLL yyyy',
  /** maandag 5 mei */
  DAY_AND_MONTH_DETAILED: 'EEEE d LLLL',
  /** maandag */
  DAY_OF_WEEK_DETAILED: 'eeee',
  /** ma */
  DAY_OF_WEEK_SHORT: 'eeeeee',
  /** 09:05 */
  TIME: 'HH:mm',
  /** maandag 5 mei om 09:05 */
  TIME_AND_DAY: "EEEE d LLLL 'om' HH:mm",
  /** 2025 */
  YEAR: 'yyyy',
} as const;

/** The notation in which citizens write a date. */
export const belgianDateNotation = 'dd/MM/yyyy';

const days = translate<(typeof resources.nl.common)['days']>('days', { returnObjects: true });

/** The headings of a month calendar, Monday first. */
export const WEEK_DAYS = [
  days.monday,
  days.tuesday,
  days.wednesday,
  days.thursday,
  days.friday,
  days.saturday,
  days.sunday,
].map((day) => day.slice(0, 2));

/** Always Belgian Dutch, regardless of the phone's language. */
export const getLocale = () => nlBE;

const toDate = (date: Date | string) => (typeof date === 'string' ? parseISO(date) : date);

/** Returns "" for an invalid date, so that one bad record doesn't crash a list. */
export function formatDateFull(date: Date | string, pattern: string) {
  const value = toDate(date);
  return isValid(value) ? format(value, pattern, { locale: getLocale() }) : '';
}

/** "3 maart 2025" */
export const formatLongDate = (date = '') =>
  formatDateFull(date, DateFormats.FULL_DATE_WITH_FULL_MONTH_SPACE);
export const formatISODate = (date: Date | string) => formatDateFull(date, 'yyyy-MM-dd');
export const formatRFC3339Date = (date: string) => formatRFC3339(parseISO(date), { fractionDigits: 3 });
export const formatBasicISO = (date: Date | number | string) => new Date(date).toISOString();

/** "Maandag 05 mei van 9:00 tot 17:30". Includes the end date if it is another day. */
export function dateFormatRange(start: string, end: string) {
  const day = formatDateFull(start, 'EEEE dd MMM');
  const isOneDay = isSameDay(toDate(start), toDate(end));
  const until = formatDateFull(end, isOneDay ? 'H:mm' : 'EEEE dd MMM H:mm');
  if (!day || !until) return '';
  return `${day.charAt(0).toUpperCase()}${day.slice(1)} van ${formatDateFull(start, 'H:mm')} tot ${until}`;
}

/** The first date on or after this one, at the same time of day, that isn't in the list. */
export function findClosestFutureDateNotInArray(date: Date, taken: readonly Date[]) {
  let closest = date;
  for (let days = 1; taken.some((entry) => isEqual(entry, closest)); days++) closest = addDays(date, days);
  return closest;
}

export function timeOfDay(now = new Date()) {
  const hour = now.getHours();
  if (hour < 12) return 'morning';
  if (hour < 17) return 'noon';
  return hour < 23 ? 'evening' : 'night';
}

/** Later than six months ago, so every future date too. */
export const isWithinSixMonths = (date?: string) => !!date && parseISO(date) > subMonths(new Date(), 6);

/** From today up to one month ahead: an item that is about to end. */
export const isWithinOneMonth = (date?: string) =>
  !!date && parseISO(date) >= startOfToday() && parseISO(date) <= addMonths(new Date(), 1);
