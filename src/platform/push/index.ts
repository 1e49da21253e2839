import { getDevicePushTokenAsync } from 'expo-notifications';

import { openingTap, subscribeToTaps } from '../notifications/taps';
import type { Push } from './types';

export const deviceToken: Push['deviceToken'] = async () => String((await getDevicePushTokenAsync()).data);

export const initialMessage: Push['initialMessage'] = async () => {
  const tap = openingTap();
  return tap?.isPushed ? { data: tap.content.data } : null;
};

export const subscribeToOpenedMessages: Push['subscribeToOpenedMessages'] = (listener) =>
  subscribeToTaps((tap) => {
    if (tap.isPushed) listener({ data: tap.content.data });
  });
