/*
 * Tests the calendar export against a mocked platform module. The callbacks append a label to the
 * shared `outcomes`, and the tests compare the whole list, so a second callback fails a test just
 * as a wrong one does.
 */
import * as calendar from '@/platform/calendar';

import { addCalendarEvent, checkCalendarPermission } from './calendarExport';
import { formatLocation } from './formatLocation';

jest.mock('@/platform/calendar', () => ({
  getCalendarPermission: jest.fn(),
  requestCalendarPermission: jest.fn(),
  findWritableCalendar: jest.fn(),
}));
const phone = jest.mocked(calendar);

const outcomes: string[] = [];
const note = (outcome: string) => () => void outcomes.push(outcome);
const fail = () => Promise.reject(new Error('Failed'));

beforeEach(() => {
  // Must come before the spy on `console.error`, since a reset also removes implementations. It
  // leaves the platform mocks returning undefined, so each test sets the ones it needs.
  jest.resetAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  outcomes.length = 0;
});

// The first two rows also prove that a settled permission isn't requested again: a request would
// turn 'authorized' into 'error' and 'denied' into 'authorized'.
test.each([
  ['granted', 'fails', 'authorized'],
  ['denied', 'granted', 'denied'],
  ['undetermined', 'granted', 'authorized'],
  ['undetermined', 'denied', 'denied'],
  ['undetermined', 'fails', 'error'],
  ['fails', 'granted', 'error'],
] as const)('permission %s, answer %s: %s', async (status, answer, outcome) => {
  phone.getCalendarPermission.mockImplementation(status === 'fails' ? fail : async () => status);
  phone.requestCalendarPermission.mockImplementation(answer === 'fails' ? fail : async () => answer);
  await checkCalendarPermission({
    onAuthorized: note('authorized'),
    onDenied: note('denied'),
    onError: note('error'),
  });
  expect(outcomes).toEqual([outcome]);
});

const add = (startDate = '2026-07-01T20:00:00+02:00') =>
  addCalendarEvent({
    title: 'Concert',
    description: 'In het park',
    startDate,
    endDate: '2026-07-01T22:00:00+02:00',
    location: { address: 'Markt 1', postalCode: '9995', city: 'Korvaal' },
    onSuccess: note('saved'),
    onGetCalendarError: note('no calendar'),
    onCreateEventError: note('not saved'),
  });

test('an entry is written at the right instant', async () => {
  const createEvent = jest.fn();
  phone.findWritableCalendar.mockResolvedValue({ createEvent });
  await add();
  // The input has an offset of two hours, so 20:00 becomes 18:00 in UTC, whatever the time zone of
  // the machine.
  expect(createEvent).toHaveBeenCalledWith({
    title: 'Concert',
    notes: 'In het park',
    startDate: '2026-07-01T18:00:00.000Z',
    endDate: '2026-07-01T20:00:00.000Z',
    location: 'Markt 1, 9995 Korvaal',
  });
  expect(outcomes).toEqual(['saved']);
});

// 'morgen' can't be parsed, so `toISOString` throws before anything is written. That must count as
// a failed write, not as a missing calendar. An undefined start falls back to the default of
// `add`.
test.each([
  ['no writable calendar', async () => undefined, undefined, 'no calendar'],
  ['unreadable calendars', fail, undefined, 'no calendar'],
  ['a failed write', async () => ({ createEvent: fail }), undefined, 'not saved'],
  ['an invalid date', async () => ({ createEvent: jest.fn() }), 'morgen', 'not saved'],
])('%s is reported', async (_, find, startDate, outcome) => {
  phone.findWritableCalendar.mockImplementation(find);
  await add(startDate);
  expect(outcomes).toEqual([outcome]);
});

test.each([
  [{ city: 'Korvaal' }, 'Korvaal'],
  [{ address: 'Markt 1', city: '' }, 'Markt 1'],
  [{}, undefined],
])('the location %j reads as %s', (parts, text) => expect(formatLocation(parts)).toBe(text));
