import { capitalize } from '@/shared/capitalize';
import { DateFormats, formatDateFull, formatISODate } from '@/shared/dates';

import type { Fraction, RecyclingCollection } from './api';
import { fractionLook } from './fractions';

export type CollectionDay = {
  /** For display, as in "maandag 5 mei". */
  date: string;
  items: (Fraction & { exceptional: boolean })[];
  remark?: string;
  timestamp: string;
};

/** The groups are in the order of their first collections. */
export function groupCollections(
  collections: RecyclingCollection[],
  keyOf = ({ timestamp }: RecyclingCollection) => formatISODate(timestamp),
) {
  const groups = new Map<string, RecyclingCollection[]>();
  for (const collection of collections) {
    const key = keyOf(collection);
    groups.set(key, [...(groups.get(key) ?? []), collection]);
  }
  return [...groups];
}

export const emptyDay = (timestamp: string): CollectionDay => ({
  date: formatDateFull(timestamp, DateFormats.DAY_AND_MONTH_DETAILED),
  items: [],
  timestamp,
});

const byName = (one: Fraction, other: Fraction) =>
  one.name.toLowerCase().localeCompare(other.name.toLowerCase(), 'nl');

export const groupCollectionsByDay = (collections: RecyclingCollection[]): CollectionDay[] =>
  groupCollections(collections).map(([, ofDay]) => ({
    ...emptyDay(ofDay.at(-1)!.timestamp),
    items: ofDay.map(({ fraction, exceptional }) => ({ ...fraction, exceptional })).sort(byName),
    remark: ofDay.findLast(({ remark }) => remark)?.remark,
  }));

const distinct = (texts: string[]) => [...new Set(texts)];

export const fractionNames = ({ items }: CollectionDay) =>
  distinct(items.map(({ name }) => capitalize(name))).join(', ');

/** The month calendar's bullets, by ISO date. */
export const bulletsByDay = (collections: RecyclingCollection[]) =>
  Object.fromEntries(
    groupCollections(collections).map(([day, ofDay]) => [
      day,
      {
        labels: distinct(ofDay.map(({ fraction }) => fraction.name)),
        colors: distinct(ofDay.map(({ fraction }) => fractionLook(fraction).color)),
      },
    ]),
  );
