import {
  addNotificationResponseReceivedListener,
  getLastNotificationResponse,
  type NotificationRequest,
} from 'expo-notifications';

import { openStore } from '../storage';
import type { NotificationContent } from './types';

/** A tapped notification: a push message or a local one. */
export type Tap = { isPushed: boolean; content: NotificationContent };

/** Strips `plannedFor`, which we put in the data because the system doesn't return the trigger date. */
export const toContent = ({ content }: NotificationRequest): NotificationContent => {
  const { plannedFor, ...data } = content.data ?? {};
  return {
    title: content.title ?? undefined,
    subtitle: content.subtitle ?? undefined,
    body: content.body ?? '',
    data,
  };
};

function toTap(request: NotificationRequest): Tap {
  const { trigger } = request;
  const content = toContent(request);
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return { isPushed: false, content };
  // A push message's data is in the trigger's payload on iOS and in the content on Android.
  const payload = 'payload' in trigger ? trigger.payload : undefined;
  return { isPushed: true, content: { ...content, data: { ...payload, ...content.data } } };
}

export function subscribeToTaps(listener: (tap: Tap) => void) {
  const subscription = addNotificationResponseReceivedListener(({ notification }) =>
    listener(toTap(notification.request)),
  );
  return () => subscription.remove();
}

const store = openStore('start');

const lastTap = () => {
  const response = getLastNotificationResponse();
  return response && toTap(response.notification.request);
};

/** A restart loses the tap that launched the app, so it is stored for the next run. */
export function keepTapOverRestart() {
  const tap = openingTap();
  if (tap) store.set('tap', JSON.stringify(tap));
}

let opening: Tap | null | undefined;

/** The tap that launched the app. */
export function openingTap() {
  if (opening === undefined) {
    const kept = store.getString('tap');
    store.delete('tap');
    opening = kept ? (JSON.parse(kept) as Tap) : lastTap();
  }
  return opening;
}
