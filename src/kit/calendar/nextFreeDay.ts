import { isSameDay } from 'date-fns/isSameDay';

import { findClosestFutureDateNotInArray } from '@/shared/dates';

/** The first date on or after this one that isn't excluded. */
export function nextFreeDay(date: Date, excluded: readonly Date[]): Date {
  const taken = excluded.find((entry) => isSameDay(entry, date));
  return taken ? nextFreeDay(findClosestFutureDateNotInArray(taken, excluded), excluded) : date;
}
