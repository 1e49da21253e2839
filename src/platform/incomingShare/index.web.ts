import { shares, startedWith } from '../simulated';
import type { IncomingShare } from './types';

export type { SharedFile } from './types';

let isHandedOut = false;

export const initialShare: IncomingShare['initialShare'] = async () => {
  if (isHandedOut) return null;
  isHandedOut = true;
  return startedWith('share') ?? null;
};
export const subscribeToShares: IncomingShare['subscribeToShares'] = shares.subscribe;
