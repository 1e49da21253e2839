import type { CollectionDay } from './collectionDays';

type Facts = Record<
  'hasAddress' | 'isEnabled' | 'isFetching' | 'isError' | 'isUnavailable' | 'offline',
  boolean
> & { nextDay?: CollectionDay };

export type TileStatus = ReturnType<typeof tileStatus>;

/** What the home tile says below its title. */
export function tileStatus({ nextDay, ...facts }: Facts) {
  if (!facts.hasAddress) return 'noAddress';
  if (facts.isFetching) return 'loading';
  if (facts.isUnavailable || !facts.isEnabled) return 'unavailable';
  // A day that is already loaded stays readable offline.
  if (facts.isError && !(facts.offline && nextDay)) return 'failed';
  if (!nextDay) return 'empty';
  return nextDay.items.some(({ exceptional }) => exceptional) ? 'exceptional' : 'usual';
}
