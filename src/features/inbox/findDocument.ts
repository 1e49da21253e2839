import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { parseISO } from 'date-fns/parseISO';

import { decodeOrKeep } from '@/shared/decodeOrKeep';

import type { EboxItem } from './records';

/** The document id from a route, unless it is missing or, like "..", would change the request's path. */
export const toDocumentId = (id: unknown) =>
  typeof id === 'string' && !/^\.{0,2}$/.test(decodeOrKeep(id)) ? id : undefined;

/** A link may have percent-encoded the id. */
export const findById = (items: readonly EboxItem[], id?: string) =>
  id ? items.find((item) => item.id === id || item.id === decodeOrKeep(id)) : undefined;

/** The document received at a notification's time, or else the only one in the ten minutes before. */
export function findByTime(items: readonly EboxItem[], timestamp: string) {
  const exact = items.find(({ receivedAt }) => receivedAt === timestamp);
  if (exact) return exact;
  const near = items.filter(({ receivedAt }) => {
    const minutes = differenceInMinutes(parseISO(timestamp), parseISO(receivedAt));
    return minutes >= 0 && minutes <= 10;
  });
  return near.length === 1 ? near[0] : undefined;
}
