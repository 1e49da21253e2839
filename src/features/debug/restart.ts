import { restartApp } from '@/platform/restart';
import { saveState } from '@/store';

const SETTLE_TIME = 500;

export function saveAndRestart() {
  saveState();
  restartApp();
}

/**
 * Gives the listeners of a reset time to run. The timer outlives the screen on purpose: a reset can unmount it.
 * Safari has no `requestIdleCallback`.
 */
export function restartSoon(restart: () => void = saveAndRestart) {
  setTimeout(() => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => restart(), { timeout: SETTLE_TIME });
    else restart();
  }, SETTLE_TIME);
}
