import { parseISO } from 'date-fns/parseISO';

import { DateFormats, formatDateFull } from '@/shared/dates';
import type { LibraryAccount } from '@/store';

export const holderName = ({ firstName, lastName }: LibraryAccount) => `${firstName} ${lastName}`.trim();

/** Empty for an unreadable date. */
export const formatDay = (date: Date | string) => formatDateFull(date, DateFormats.FULL_DATE_DOTS);

/** Libraries come in the order of their first account. */
export const groupByLibrary = (accounts: LibraryAccount[]) =>
  [...new Set(accounts.map(({ library }) => library.name))].map((name) => ({
    name,
    accounts: accounts.filter(({ library }) => library.name === name),
  }));

export type AccountAlert = { kind: 'blocked' | 'pending' | 'error' | 'expired'; date?: string };

/** Expiry follows the date, whatever the status says. */
export function accountAlerts({ status, pendingValidationDate, expirationDate }: LibraryAccount, now: Date) {
  const alerts: AccountAlert[] = [];
  if (status === 'blocked' || status === 'error') alerts.push({ kind: status });
  if (status === 'pending') alerts.push({ kind: status, date: formatDay(pendingValidationDate || now) });
  if (parseISO(expirationDate) < now) alerts.push({ kind: 'expired', date: formatDay(expirationDate) });
  return alerts;
}

/** An unknown id selects the first account. */
export const selectedIndex = (accounts: LibraryAccount[], accountId?: number) =>
  Math.max(
    0,
    accounts.findIndex(({ id }) => id === accountId),
  );
