/*
 * Checks which alerts an account gives on a fixed day and how accounts are gathered per library.
 */
import type { LibraryAccount } from '@/store';

import { accountAlerts, groupByLibrary } from './accounts';

/**
 * The defaults give no alerts: an active account that expires long after the day used in the
 * tests.
 */
const account = (fields: Partial<LibraryAccount>, name = 'Korvaal'): LibraryAccount => ({
  id: 1,
  firstName: 'Anna',
  lastName: 'Peeters',
  barcode: '101',
  status: 'active',
  expirationDate: '2030-01-01',
  library: { name, website: '', readingTips: false, movieStreaming: false },
  ...fields,
});

test.each<[Partial<LibraryAccount>, object[]]>([
  [{}, []],
  [{ status: 'expired' }, []],
  [{ expirationDate: 'binnenkort' }, []],
  [{ status: 'error' }, [{ kind: 'error' }]],
  [
    { status: 'blocked', expirationDate: '2026-03-01' },
    [{ kind: 'blocked' }, { kind: 'expired', date: '01.03.2026' }],
  ],
  [{ status: 'pending', pendingValidationDate: '2026-04-02' }, [{ kind: 'pending', date: '02.04.2026' }]],
  [{ status: 'pending' }, [{ kind: 'pending', date: '14.03.2026' }]],
  [{ status: 'pending', pendingValidationDate: 'binnenkort' }, [{ kind: 'pending', date: '' }]],
])('%j gives the alerts %j', (fields, alerts) => {
  // Months count from 0, so this is 14 March 2026, at noon local time. A pending account without a
  // date shows this day, and an unreadable expiry date compares as not before it.
  expect(accountAlerts(account(fields), new Date(2026, 2, 14, 12))).toEqual(alerts);
});

test('accounts are grouped by library, in the order of the response', () => {
  const groups = groupByLibrary([
    account({ id: 3 }, 'Zavelbeek'),
    account({ id: 1 }),
    account({ id: 2 }, 'Zavelbeek'),
  ]);
  expect(groups.map(({ name, accounts }) => [name, accounts.map(({ id }) => id)])).toEqual([
    ['Zavelbeek', [3, 2]],
    ['Korvaal', [1]],
  ]);
});
