import { add, events } from '../simulated';
import type { Analytics } from './types';

let collecting = false;

export const trackEvent: Analytics['trackEvent'] = (event) => {
  if (collecting) add(events, event);
};
export const trackScreen: Analytics['trackScreen'] = (screenName) =>
  trackEvent({ name: 'screen', properties: { screenClass: screenName, screenName } });
export const setCollecting: Analytics['setCollecting'] = (on) => {
  collecting = on;
};
