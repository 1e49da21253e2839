/*
 * Checks the dates that a chosen moment leads to and what the filter passes on to the query.
 */
import { emptyFilter, type EventMoment, filterToQuery, filterToStartEnd, momentFor } from './filter';

/** May 2025: the 5th is a Monday. */
const may = (day: number) => new Date(2025, 4, day, 0, 30);

// Covers the edges of the calendar: tomorrow on 31 May falls in June, and Sunday the 11th still
// belongs to the week that began on the 5th.
test.each<[EventMoment['key'], number, string, string]>([
  ['today', 7, '2025-05-07', '2025-05-07'],
  ['tomorrow', 31, '2025-06-01', '2025-06-01'],
  ['weekend', 7, '2025-05-10', '2025-05-11'],
  ['weekend', 10, '2025-05-10', '2025-05-11'],
  ['weekend', 11, '2025-05-10', '2025-05-11'],
  ['week', 11, '2025-05-05', '2025-05-11'],
  ['period', 7, '2025-05-07', '2025-05-14'],
])('"%s" chosen on %d May runs from %s to %s', (key, day, start, end) => {
  expect(filterToStartEnd(momentFor(key, may(day)), may(day))).toEqual({ start, end });
});

// The dates are neither swapped nor dropped, and the current day has no influence on them.
test('a period that starts after its end is sent as it is', () => {
  const selectedMoment = { key: 'period', start: '2025-06-01', end: '2025-05-08' } as const;
  expect(filterToQuery({ ...emptyFilter, selectedMoment }, may(7))).toMatchObject({
    dateFrom: '2025-06-01',
    dateTo: '2025-05-08',
  });
});

// These texts lie on either side of the shortest length that is sent, which is four characters.
test.each([
  ['yog', undefined],
  ['yoga', 'yoga'],
])('the search text "%s" is sent as %s', (query, sent) => {
  expect(filterToQuery({ ...emptyFilter, query }, may(7)).query).toBe(sent);
});
