import type { Page } from 'playwright-core';

import type { StoredState } from '../../e2e/samples/types.ts';
import { navigateArgs, tours } from '../../e2e/screenTable.ts';
import { changeSettings } from '../../local-backend/settings.ts';
import { blankPage, type Phone, startIn } from './phone.ts';
import { megabytes, type Result } from './result.ts';

const maxGrowth = 0.1;
/** Long enough for a screen to render its responses. */
const timePerScreen = 300;

/** The screens that a citizen reaches after the onboarding. */
const stops = tours.flatMap((tour) => (tour.isOnboarded ? tour.stops : []));

/** What the store must hold for the screens to have content. */
export const tourState: StoredState = Object.assign({}, ...stops.map((stop) => stop.state));

/** Opens every screen, returns to home and reads the heap size after a garbage collection. */
async function heapAfterTour(page: Page) {
  for (const stop of stops) {
    changeSettings(stop.settings ?? {});
    await page.evaluate(
      ([name, params]) => window.appNavigation.navigate(name, params),
      navigateArgs(stop, new URL(page.url()).origin),
    );
    await page.waitForFunction((name) => window.appNavigation.getCurrentRoute()?.name === name, stop.screen);
    await page.waitForTimeout(timePerScreen);
  }
  // Open screens are no leak: a reset unmounts them all.
  await page.evaluate(() => window.appNavigation.resetRoot({ routes: [{ name: 'user' }] }));
  await page.waitForTimeout(2000);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize;
}

export async function measureHeap(phone: Phone): Promise<Result> {
  const page = await blankPage(phone);
  await startIn(page, phone);
  await page.evaluate(() =>
    Object.assign(window.phone.answers, {
      unlock: 'passed',
      locationPermission: 'granted',
      cameraPermission: 'granted',
    }),
  );
  // The first tour evaluates the modules and fills the caches.
  await heapAfterTour(page);
  const second = await heapAfterTour(page);
  const third = await heapAfterTour(page);
  await page.close();
  const growth = third / second - 1;
  return {
    what: `heap after the third tour of ${stops.length} screens`,
    budget: `${maxGrowth * 100}% above the second`,
    measured: `${(growth * 100).toFixed(1)}% (${megabytes(second)} to ${megabytes(third)})`,
    isMet: growth <= maxGrowth,
  };
}
