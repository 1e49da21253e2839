/*
 * Checks the wording, moments, order and number of planned reminders. The helpers build local
 * dates in March 2026, and `plan` flattens the batches, so that a test sees one list ending with
 * the final reminder.
 */
import config from '@/config';

import { planReminders } from './reminderPlan';

/**
 * Days outside the month roll over: march(32) is 1 April and march(-5) is 23 February.
 */
const march = (day: number, hour = 0, minute = 0, second = 0) => new Date(2026, 2, day, hour, minute, second);

const on = (day: number, name = 'PMD', exceptional = false) => ({
  timestamp: march(day, 7).toISOString(),
  fraction: { name, logo: 'plastic' },
  exceptional,
});

/**
 * Only the hour and minute of `time` matter. The day in 2022 plays no part in the result.
 */
const settings = (dayBefore: boolean, dayOf: boolean) => ({
  dayBefore: { enabled: dayBefore, time: new Date(2022, 0, 1, 19, 30).toISOString() },
  dayOf: { enabled: dayOf, time: new Date(2022, 0, 1, 7).toISOString() },
});

const plan = (...args: Parameters<typeof planReminders>) =>
  planReminders(...args).flatMap(({ reminders }) => reminders);

test('usual and exceptional collections get their own reminders, and passed moments none', () => {
  // At noon on 2 March both reminders for that day have passed, so it leaves no trace in the
  // result. The two gft collections share a reminder that names both.
  const collections = [on(2), on(3, 'gft'), on(3, 'Glas', true), on(3, 'gft')];
  const reminders = plan(collections, settings(true, true), march(2, 12));

  expect(reminders.map(({ content, date }) => [content.body, date])).toEqual([
    ['Morgen: gft, gft', march(2, 19, 30)],
    ['Wijziging: morgen Glas', march(2, 19, 30, 1)],
    ['Vandaag: gft, gft', march(3, 7)],
    ['Wijziging: vandaag Glas', march(3, 7, 0, 1)],
    [expect.stringContaining('periodiek geopend'), march(3, 20)],
  ]);
  expect(reminders[0]?.content).toMatchObject({
    title: 'Korvaal',
    subtitle: 'Afvalkalender',
    data: { type: 'recycle', url: `${config.SCHEME}://recycling-overview/2026-03-03` },
    priority: 'max',
  });
});

// One kind leaves room for 63 groups, plus the final reminder: 64. Two kinds get 31 groups each,
// which makes 62 plus 1.
test.each([
  [true, false, 64, 63],
  [false, true, 64, 63],
  [true, true, 63, 31],
])('day before %s and day of %s stay within the limit of 64', (dayBefore, dayOf, count, lastDay) => {
  const daily = Array.from({ length: 80 }, (_, index) => on(index + 1));
  // Planning starts before the first day-before moment, so no reminder is lost for being in the
  // past.
  const reminders = plan(daily, settings(dayBefore, dayOf), march(-5));
  expect(reminders).toHaveLength(count);
  expect(reminders.at(-1)?.date).toEqual(march(lastDay, 20));
});

test('the final reminder is skipped once its moment has passed', () => {
  expect(plan([on(2)], settings(true, true), march(2, 20, 1))).toEqual([]);
});
