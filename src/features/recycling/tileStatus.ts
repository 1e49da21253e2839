import type { CollectionDay } from './collectionDays';

type Facts = Record<'hasAddress' | 'isEnabled' | 'isFetching' | 'isError' | 'isUnavailable', boolean> & {
  nextDay?: CollectionDay;
};

export type TileStatus = ReturnType<typeof tileStatus>;

/** What the home tile says below its title. */
export function tileStatus({ nextDay, ...facts }: Facts) {
  if (!facts.hasAddress) return 'noAddress';
  if (facts.isFetching) return 'loading';
  if (facts.isUnavailable || !facts.isEnabled) return 'unavailable';
  if (!nextDay) return facts.isError ? 'failed' : 'empty';
  return nextDay.items.some(({ exceptional }) => exceptional) ? 'exceptional' : 'usual';
}
