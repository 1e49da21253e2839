import { device } from '../device';
import { withTimeout } from '../timeout';
import type { Analytics } from './types';

const address = process.env.EXPO_PUBLIC_ANALYTICS_URL;
let collecting = false;

export const trackEvent: Analytics['trackEvent'] = ({ name, properties = {} }) => {
  if (!collecting || !address) return;
  const { appVersion, system } = device;
  withTimeout((signal) =>
    fetch(address, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ name, properties, appVersion, system }),
      signal,
    }),
  ).catch(() => {
    // Analytics are best effort: a failed request is ignored.
  });
};
export const trackScreen: Analytics['trackScreen'] = (screenName) =>
  trackEvent({ name: 'screen', properties: { screenClass: screenName, screenName } });
export const setCollecting: Analytics['setCollecting'] = (on) => {
  collecting = on;
};
