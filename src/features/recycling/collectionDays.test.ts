import type { Fraction, RecyclingCollection } from './api';
import { bulletsByDay, fractionNames, groupCollectionsByDay } from './collectionDays';
import { fractionLook } from './fractions';
import { parseOverviewDate } from './periods';

const on = (day: number, hour: number, name: string, more?: Partial<RecyclingCollection>) => ({
  timestamp: new Date(2026, 2, day, hour).toISOString(),
  fraction: { name, logo: 'recycle-rest', color: '#111111' },
  exceptional: false,
  ...more,
});

const collections = [
  on(5, 0, 'Restafval', { remark: 'Vroeger' }),
  on(3, 7, 'Glas'),
  on(5, 7, 'gft', { remark: 'Later', exceptional: true }),
  on(5, 23, 'Gft'),
];

test('collections are grouped by local day in response order, sorted by name, with the last remark', () => {
  const days = groupCollectionsByDay(collections);
  expect(days).toMatchObject([
    {
      date: 'donderdag 5 maart',
      remark: 'Later',
      items: [{ name: 'gft', exceptional: true }, { name: 'Gft', exceptional: false }, { name: 'Restafval' }],
    },
    { date: 'dinsdag 3 maart', remark: undefined, items: [{ name: 'Glas' }] },
  ]);
  expect(fractionNames(days[0]!)).toBe('Gft, Restafval');
});

test('a day has one bullet per colour', () => {
  expect(bulletsByDay(collections)['2026-03-05']).toEqual({
    colors: ['#111111'],
    labels: ['Restafval', 'gft', 'Gft'],
  });
});

test.each<[Fraction, string, string]>([
  [{ name: 'own colour', logo: 'recycle-pmd', color: '#ABCDEF' }, 'recycle-pmd', '#ABCDEF'],
  [{ name: 'empty colour', logo: 'recycle-pmd', color: '' }, 'recycle-pmd', '#16465B'],
  [{ name: 'table key', logo: 'repairCafe' }, 'recycle-repair-cafe', '#0546A5'],
  [{ name: 'unknown key', logo: 'constructor' }, 'recycle-placeholder', '#16465B'],
])('the look of %j', (fraction, icon, color) => {
  expect(fractionLook(fraction)).toEqual({ icon, color });
});

test.each([
  ['2026-03-02', new Date(2026, 2, 2)],
  ['2026-03-02T06:00:00.000Z', new Date(Date.UTC(2026, 2, 2, 6))],
  ['2026-13-45', undefined],
  ['20', undefined],
  ['morgen', undefined],
  [['2026-03-02'], undefined],
])('the route param %j is read as %s', (param, date) => {
  expect(parseOverviewDate(param)).toEqual(date);
});
