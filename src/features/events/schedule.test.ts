/*
 * Checks the subtitle of a teaser and the moment lines of the detail page against Dutch texts. The
 * cases are partial events made from the fixtures below; each test adds the name that an event
 * must have.
 */
import type { EventItem } from '@/shared/records/events';

import { momentLines, teaserSubtitle } from './schedule';

const name = { nl: 'Expo' };
const dates = { startDate: '2025-05-05T09:00:00', endDate: '2025-05-05T17:30:00' };
/**
 * Ends after midnight, so its line has to name both days.
 */
const night = { startDate: '2025-05-05T21:00:00', endDate: '2025-05-06T03:00:00' };
const range = 'Maandag 05 mei van 9:00 tot 17:30';
/**
 * Mixes a capital letter, a text that is no weekday and a Monday that occurs in two entries.
 */
const openingHours = [
  { dayOfWeek: ['tuesday', 'Monday', 'someday'], opens: '09:00', closes: '12:00' },
  { dayOfWeek: ['monday'], opens: '13:00', closes: '16:00' },
];
/**
 * The lines keep the order of the data and not that of the week, so Tuesday comes first.
 */
const hours = ['dinsdag van 09:00 tot 12:00', 'maandag van 09:00 tot 12:00', 'maandag van 13:00 tot 16:00'];

// Monday occurs twice in the data but once in "di, ma". An empty list of opening hours falls back
// to the start date, and an unreadable date leaves just the types.
test.each<[Partial<EventItem>, string]>([
  [{ ...dates, openingHours, types: ['Film', 'Beurs'] }, 'Open op di, ma • Film Beurs'],
  [{ ...dates, openingHours: [], types: ['Film'] }, '05 mei • Film'],
  [{ startDate: 'ooit', types: ['Film'] }, 'Film'],
  [{}, ''],
])('subtitle %#', (event, subtitle) => {
  expect(teaserSubtitle({ name, ...event })).toBe(subtitle);
});

// A "+" marks a line that can be added to the calendar.
test.each<[Partial<EventItem>, string[]]>([
  [{ calendarType: 'single', ...dates, openingHours }, [`${range}+`]],
  [{ calendarType: 'single', ...dates, endDate: 'ooit' }, []],
  [
    { calendarType: 'multiple', ...dates, subEvent: [dates, night] },
    [`${range}+`, 'Maandag 05 mei van 21:00 tot dinsdag 06 mei 3:00+'],
  ],
  [{ calendarType: 'multiple', subEvent: [dates] }, []],
  [{ calendarType: 'periodic', ...dates, openingHours }, [range, ...hours]],
  [{ calendarType: 'permanent', ...dates, openingHours }, hours],
  [{ ...dates, openingHours }, []],
])('moments %#', (event, lines) => {
  expect(
    momentLines({ name, ...event }).map(({ text, occurrence }) => text + (occurrence ? '+' : '')),
  ).toEqual(lines);
});
