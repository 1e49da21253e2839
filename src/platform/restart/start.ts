import { openStore } from '../storage';

const store = openStore('start');
const startedAt = Date.now();

/**
 * Whether this run began with a restart long after the citizen opened the app. What opened it was followed then, but
 * the phone still names the link.
 */
export const isLateRestart = store.contains('isLate');
store.delete('isLate');

/** Tells the next run what kind of restart it begins with. Gives whether that one still belongs to the start. */
export function noteRestart() {
  // The app has just fetched its configuration.
  const belongsToStart = !isLateRestart && Date.now() - startedAt < 10_000;
  if (!belongsToStart) store.set('isLate', 'true');
  return belongsToStart;
}
