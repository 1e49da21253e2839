import { filterItems, type FilterState, type InboxItem, initialFilterState } from './filter';

// A Wednesday.
const now = new Date('2026-03-11T12:00');
const items: InboxItem[] = [
  { id: 'tomorrow', title: '', date: '2026-03-12T08:00', type: 'fyler' },
  { id: 'weekStart', title: '', date: '2026-03-09T00:00', type: 'eBox', registeredMail: true },
  { id: 'january', receivedAt: '2026-01-05T23:30', paymentInfo: {} },
  { id: 'lastYear', receivedAt: '2025-12-31T23:00', paymentInfo: undefined },
];
const custom = (start: string, end: string): Partial<FilterState> => ({
  selectedPeriod: 'CUSTOM',
  customPeriodStart: new Date(`${start}T12:00`),
  customPeriodEnd: new Date(`${end}T12:00`),
});

test.each<[Partial<FilterState>, string[]]>([
  [{ selectedPeriod: 'THIS_WEEK' }, ['tomorrow']],
  [{ selectedPeriod: 'THIS_MONTH' }, ['tomorrow', 'weekStart']],
  [{ selectedPeriod: 'THIS_YEAR' }, ['tomorrow', 'weekStart', 'january']],
  [{ selectedPeriod: 'LAST_YEAR' }, ['lastYear']],
  [custom('2026-01-05', '2026-01-05'), ['january']],
  [custom('2026-04-01', '2025-01-01'), []],
  [{ ...custom('2026-01-05', ''), customPeriodEnd: undefined }, ['weekStart', 'january']],
  [{ types: ['eBox'] }, ['weekStart']],
  [{ labelTypes: ['PAYMENT', 'REGISTERED_MAIL'] }, ['weekStart', 'january']],
  [{ labelTypes: ['PAYMENT'], selectedPeriod: 'THIS_MONTH' }, []],
])('the filter %j keeps %j', (filter, ids) => {
  expect(filterItems(items, { ...initialFilterState, ...filter }, now).map(({ id }) => id)).toEqual(ids);
});
