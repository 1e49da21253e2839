import { translate } from '@/i18n';
import { DateFormats, dateFormatRange, formatDateFull } from '@/shared/dates';
import type { EventItem } from '@/shared/records/events';

type OpeningHours = EventItem['openingHours'];
export type Occurrence = { startDate: string; endDate: string };

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/** The Dutch names of English weekdays; other texts are left out. */
const dayNames = (days: string[], pattern: string) =>
  days
    .map((day) => weekdays.indexOf(day.toLowerCase()))
    .filter((index) => index >= 0)
    // 1 January 2024 was a Monday.
    .map((index) => formatDateFull(new Date(2024, 0, 1 + index), pattern));

/** "ma, di, za" */
function openingHoursAsString(openingHours: OpeningHours = []) {
  const days = openingHours.flatMap(({ dayOfWeek }) => dayNames(dayOfWeek, DateFormats.DAY_OF_WEEK_SHORT));
  return [...new Set(days)].join(', ');
}

export const openingHoursAsDayStringArray = (openingHours: OpeningHours = []) =>
  openingHours.flatMap(({ dayOfWeek, opens, closes }) =>
    dayNames(dayOfWeek, DateFormats.DAY_OF_WEEK_DETAILED).map((day) =>
      translate('events:openHours.fromTo', { day, opens, closes }),
    ),
  );

/** The opening days or else the first day, followed by the types. */
export function teaserSubtitle({ openingHours, startDate = '', types = [] }: EventItem) {
  const openDays = openingHoursAsString(openingHours);
  const when = openDays
    ? `${translate('events:eventsTeaser.openOn')} ${openDays}`
    : formatDateFull(startDate, DateFormats.DAY_AND_SHORT_MONTH);
  return [when, types.join(' ')].filter(Boolean).join(' • ');
}

/** A line with an `occurrence` can be added to the calendar. */
type MomentLine = { text: string; occurrence?: Occurrence };

/** The lines under "Wanneer". */
export function momentLines({ calendarType, startDate, endDate, subEvent = [], openingHours }: EventItem) {
  const whole = startDate && endDate ? [{ startDate, endDate }] : [];
  const range = (dates: Occurrence) => ({ text: dateFormatRange(dates.startDate, dates.endDate) });
  const addable = (occurrence: Occurrence) => ({ ...range(occurrence), occurrence });
  const hours = openingHoursAsDayStringArray(openingHours).map((text) => ({ text }));

  function lines(): MomentLine[] {
    switch (calendarType) {
      case 'single':
        return whole.map(addable);
      case 'multiple':
        return whole.length > 0 ? subEvent.map(addable) : [];
      case 'periodic':
        return [...whole.map(range), ...hours];
      case 'permanent':
        return hours;
      default:
        return [];
    }
  }
  // A range with an unreadable date has no text.
  return lines().filter(({ text }) => text);
}
