/*
 * Checks the Dutch date texts and the limits of the date comparisons. Dates are built in local
 * time and the strings carry no offset, so the expected texts don't depend on the machine's time
 * zone.
 */
import {
  dateFormatRange,
  DateFormats,
  findClosestFutureDateNotInArray,
  formatDateFull,
  formatISODate,
  isWithinOneMonth,
  isWithinSixMonths,
  timeOfDay,
} from './dates';

/**
 * Months count from zero, so 4 is May.
 */
const at = (day: number, hour = 9, minute = 5) => new Date(2025, 4, day, hour, minute);

test('dates are formatted in Dutch; an invalid one gives an empty string', () => {
  expect(formatDateFull(at(5), DateFormats.TIME_AND_DAY)).toBe('maandag 5 mei om 09:05');
  expect(formatDateFull('2025-05-05T09:05', DateFormats.FULL_DATE_SLASH)).toBe('05/05/2025');
  expect(formatDateFull('onbekend', DateFormats.FULL_DATE_SLASH)).toBe('');
  // Half past midnight shows that the local day is used: east of Greenwich, the UTC date would
  // still be 4 May.
  expect(formatISODate(at(5, 0, 30))).toBe('2025-05-05');
});

test.each([
  ['2025-05-05T17:30', 'Maandag 05 mei van 9:00 tot 17:30'],
  ['2025-05-06T17:30', 'Maandag 05 mei van 9:00 tot dinsdag 06 mei 17:30'],
  ['', ''],
  [undefined as never, ''],
])('a period until %s reads "%s"', (end, text) => {
  expect(dateFormatRange('2025-05-05T09:00', end)).toBe(text);
});

test.each([
  [0, 'morning'],
  [11, 'morning'],
  [12, 'noon'],
  [16, 'noon'],
  [17, 'evening'],
  [22, 'evening'],
  [23, 'night'],
])('at %i:59 it is %s', (hour, bucket) => {
  // Minute 59 tests the end of each hour, so 11:59 is still morning.
  expect(timeOfDay(at(5, hour, 59))).toBe(bucket);
});

test('the next date skips the listed dates', () => {
  // The entry on 7 May is at 10:05, not 09:05. Times are compared too, so 7 May at 09:05 is free.
  expect(findClosestFutureDateNotInArray(at(5), [at(4), at(5), at(6), at(7, 10)])).toEqual(at(7));
  expect(findClosestFutureDateNotInArray(at(5), [at(5, 10)])).toEqual(at(5));
});

test.each([
  ['2025-05-05', true, true],
  ['2025-06-01', true, true],
  ['2026-01-01', true, false],
  ['2025-04-20', true, false],
  ['2024-10-01', false, false],
  ['onbekend', false, false],
  [undefined, false, false],
])('on 5 May, what ends on %s is recent: %s, and urgent: %s', (date, isRecent, isUrgent) => {
  // Both functions read the current time, so it is fixed at 5 May. One month ahead then ends on 5
  // June, which includes 1 June.
  jest.useFakeTimers({ now: at(5) });
  expect([isWithinSixMonths(date), isWithinOneMonth(date)]).toEqual([isRecent, isUrgent]);
});
