import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';

import { device } from '../device';
import { AppLogger } from '../log';
import type { Brightness } from './types';

/** iOS has one brightness for the whole phone, so the app must remember it. Android keeps one per window. */
let previous: number | undefined;
let queue = Promise.resolve();

function enqueue(change: () => Promise<void>) {
  queue = queue
    .then(change)
    .catch((error: unknown) => AppLogger.error('Could not set the brightness', error));
}

export const setFullBrightness: Brightness['setFullBrightness'] = () =>
  enqueue(async () => {
    if (device.system === 'ios') previous ??= await getBrightnessAsync();
    await setBrightnessAsync(1);
  });

export const restoreBrightness: Brightness['restoreBrightness'] = () =>
  enqueue(async () => {
    if (device.system === 'android') return restoreSystemBrightnessAsync();
    if (previous !== undefined) await setBrightnessAsync(previous);
    previous = undefined;
  });
