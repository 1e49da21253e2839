/*
 * Builds a maps URL for an address, logs it, and returns the outcome of opening it outside.
 */
import { device } from '@/platform/device';
import { mapsUrl } from '@/shared/externalUrls';
import { openOutside } from '@/shared/openOutside';

import { SportLogger } from './logger';

export function openRoutePlanner(address: string) {
  const url = mapsUrl(address);
  SportLogger.info('OS:', device.system, ' - maps url:', url);
  return openOutside(url);
}
