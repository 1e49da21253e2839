import { openStore } from '../storage';

const store = openStore('start');
const startedAt = Date.now();

/**
 * Whether this run began with a restart long after the launch. The system then still reports the initial URL, which
 * an earlier run has already handled.
 */
export const isLateRestart = store.contains('isLate');
store.delete('isLate');

/** Stores for the next run whether this restart is late. Returns true when it is still part of the launch. */
export function noteRestart() {
  // An early restart is the one that applies a newly fetched configuration.
  const belongsToStart = !isLateRestart && Date.now() - startedAt < 10_000;
  if (!belongsToStart) store.set('isLate', 'true');
  return belongsToStart;
}
