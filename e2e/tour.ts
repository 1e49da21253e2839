// Opens the stops of `screenTable.ts` in the browser.
import { startApp } from './harness.ts';
import { answers, putFiles } from './openStop.ts';
import type { TourStop } from './screenTable.ts';

export { navigateTo, openStop, untilOpen } from './openStop.ts';

export type Start = NonNullable<Parameters<typeof startApp>[0]>;

/** The stops that can share a running app, because they need the same setup. */
export function bySetup(stops: TourStop[]) {
  const setupOf = ({ navigators, settings, state, storage, files }: TourStop) =>
    JSON.stringify([navigators.includes('onboarding'), settings, state, storage, files]);
  return [...Map.groupBy(stops, setupOf).values()];
}

/** Starts the app for Anna, with what the stop needs. */
export async function startFor(stop: TourStop, start: Start = {}) {
  const page = await startApp({
    citizen: 'anna',
    hasAddress: true,
    isOnboarded: !stop.navigators.includes('onboarding'),
    answers,
    ...start,
    ...stop.settings,
    state: stop.state,
    storage: stop.storage,
  });
  await putFiles(page, stop);
  return page;
}
