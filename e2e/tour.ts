// Opens the stops of `screenTable.ts` in the browser.
import type { Page } from 'playwright-core';

import { startApp } from './harness.ts';
import { navigateArgs, stopAt, type TourStop } from './screenTable.ts';

export type Start = NonNullable<Parameters<typeof startApp>[0]>;

const debugMode = {
  app: { debug: { enabled: true, image: { maxWidth: 4000, maxHeight: 4000, quality: 0.3 } } },
};

// An unanswered prompt would cover the screens that follow.
const answers = { locationPermission: 'granted', cameraPermission: 'granted', unlock: 'passed' } as const;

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
    state: { ...debugMode, ...stop.state },
    storage: stop.storage,
  });
  for (const file of Object.entries(stop.files ?? {})) {
    await page.evaluate(([path, url]) => window.phone.putFile(`/phone/documents/${path}`, url), file);
  }
  return page;
}

export const untilOpen = (page: Page, screen: string) =>
  page.waitForFunction((name) => window.appNavigation.getCurrentRoute()?.name === name, screen);

export const navigateTo = (page: Page, stop: TourStop) =>
  page.evaluate(
    ([name, params]) => window.appNavigation.navigate(name, params),
    navigateArgs(stop, new URL(page.url()).origin),
  );

/** Closes every screen but the app's first. */
export const closeScreens = (page: Page) =>
  page.evaluate(() => {
    const { name } = window.appNavigation.getRootState()!.routes[0]!;
    window.appNavigation.resetRoot({ routes: [{ name }] });
  });

/** Opens the stop's screen, by its road if it has one. */
export async function openStop(page: Page, stop: TourStop) {
  if (stop.road) await closeScreens(page);
  await navigateTo(page, stop.road ? stopAt(stop.road.from) : stop);
  for (const { role, name, text } of stop.road?.steps ?? []) {
    const control = page.getByRole(role, { name }).filter({ visible: true }).last();
    await (text ? control.fill(text) : control.tap());
  }
  await untilOpen(page, stop.screen);
}
