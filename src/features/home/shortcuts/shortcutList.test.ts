import { translate } from '@/i18n';

import { addShortcuts, availableShortcuts, type Redirect } from './shortcutList';

const off = { isActive: false };
const available = (appointments: Redirect, reports: Redirect) =>
  availableShortcuts({ appointments, reports }, translate);

test('actions are listed by rank, whichever response comes first', () => {
  const withReport = addShortcuts(available(off, off), available(off, { isActive: true }));
  const all = addShortcuts(withReport, available({ isActive: true }, { isActive: true }));
  expect(all.map(({ title }) => title)).toEqual(['Afspraak maken', 'Melding doen', 'Wallet']);
});

test.each([
  ['its refetch fails', off],
  ['its URL changes', { isActive: true, url: 'https://example.org/new' }],
])('an action stays as it was added when %s', (_, later) => {
  const held = available({ isActive: true, url: 'https://example.org/first' }, off);
  expect(addShortcuts(held, available(later, off))).toBe(held);
});
