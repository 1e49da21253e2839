// Drives a running app to the stops of `screenTable.ts`. Without the test runner, so that the benchmark can use it.
import type { Page } from 'playwright-core';

import { navigateArgs, stopAt, type TourStop } from './screenTable.ts';

// An unanswered prompt would cover the screens that follow.
export const answers = {
  locationPermission: 'granted',
  cameraPermission: 'granted',
  unlock: 'passed',
} as const;

export async function putFiles(page: Page, stop: TourStop) {
  for (const file of Object.entries(stop.files ?? {})) {
    await page.evaluate(([path, url]) => window.phone.putFile(`/phone/documents/${path}`, url), file);
  }
}

export const untilOpen = (page: Page, screen: string) =>
  page.waitForFunction((name) => window.appNavigation.getCurrentRoute()?.name === name, screen);

export const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([name, params]) => window.appNavigation.navigate(name, params), [name, params] as const);

export const navigateTo = (page: Page, stop: TourStop) =>
  openScreen(page, ...navigateArgs(stop, new URL(page.url()).origin));

/** Closes every screen but the app's first. */
export const closeScreens = (page: Page) =>
  page.evaluate(() => {
    const { name } = window.appNavigation.getRootState()!.routes[0]!;
    window.appNavigation.resetRoot({ routes: [{ name }] });
  });

/** Opens the stop's screen, through its steps if it has any. */
export async function openStop(page: Page, stop: TourStop) {
  if (stop.reachedBy) await closeScreens(page);
  await navigateTo(page, stop.reachedBy ? stopAt(stop.reachedBy.from) : stop);
  for (const { role, name, text } of stop.reachedBy?.steps ?? []) {
    const control = page.getByRole(role, { name }).filter({ visible: true }).last();
    await (text ? control.fill(text) : control.tap());
  }
  await untilOpen(page, stop.screen);
}
