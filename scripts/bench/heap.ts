import type { Page } from 'playwright-core';

import { answers, closeScreens, openStop, putFiles } from '../../e2e/openStop.ts';
import { session } from '../../e2e/phone.ts';
import { debugMode } from '../../e2e/samples/debug.ts';
import type { StoredState } from '../../e2e/samples/types.ts';
import { tours } from '../../e2e/screenTable.ts';
import { changeSettings } from '../../local-backend/settings.ts';
import { citizens } from '../../local-backend/world/citizens.ts';
import { blankPage, type Phone, startIn } from './phone.ts';
import { megabytes, type Result } from './result.ts';

const maxGrowth = 0.1;
/** Long enough for a screen to render its responses. */
const timePerScreen = 300;

/** The screens that a citizen reaches after the onboarding, in this edition and with a connected library. */
const stops = tours
  .flatMap((tour) => (tour.isOnboarded ? tour.stops : []))
  .filter(({ settings }) => !settings?.tenant && settings?.libraryConnected !== false);

const ofAllStops = (kind: 'state' | 'storage') => Object.assign({}, ...stops.map((stop) => stop[kind]));

/** What the store must hold for the screens to have content. */
export const tourState = (): StoredState => ({
  ...ofAllStops('state'),
  app: { ...debugMode.app, seenModals: ['userData', 'serviceVouchers'] },
  user: { ...session('anna'), address: citizens.anna.address, canUseAddress: 'allowed' },
});

/** Opens every screen, returns to home and reads the heap size after a garbage collection. */
async function heapAfterTour(page: Page) {
  for (const stop of stops) {
    await openStop(page, stop).catch((cause: unknown) => {
      throw new Error(`${stop.screen} did not open`, { cause });
    });
    await page.waitForTimeout(timePerScreen);
  }
  // Open screens are no leak.
  await closeScreens(page);
  await page.waitForTimeout(2000);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize;
}

export async function measureHeap(phone: Phone): Promise<Result> {
  const page = await blankPage(phone);
  changeSettings({ libraryConnected: true });
  await page.evaluate((storage) => void Object.assign(localStorage, storage), ofAllStops('storage'));
  await startIn(page, phone);
  await page.evaluate((preset) => void Object.assign(window.phone.answers, preset), answers);
  for (const stop of stops) await putFiles(page, stop);
  // The first tour evaluates the modules and fills the caches.
  await heapAfterTour(page);
  const second = await heapAfterTour(page);
  const third = await heapAfterTour(page);
  await page.close();
  changeSettings({ libraryConnected: null });
  const growth = third / second - 1;
  return {
    what: `heap after the third tour of ${stops.length} screens`,
    budget: `${maxGrowth * 100}% above the second`,
    measured: `${(growth * 100).toFixed(1)}% (${megabytes(second)} to ${megabytes(third)})`,
    isMet: growth <= maxGrowth,
  };
}
