import {
  addNotificationResponseReceivedListener,
  getLastNotificationResponse,
  type NotificationRequest,
} from 'expo-notifications';

import { openStore } from '../storage';
import type { NotificationContent } from './types';

/** A tapped notification, sent by the backend or planned by the app itself. */
export type Tap = { isPushed: boolean; content: NotificationContent };

/** Planned notifications carry their date: the phone doesn't tell it back. */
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
  // What the backend sends along stands in the payload on iOS and in the content on Android.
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

/** A restart makes the phone forget the tap that started the app, so it is handed to the next start. */
export function keepTapOverRestart() {
  const tap = openingTap();
  if (tap) store.set('tap', JSON.stringify(tap));
}

let opening: Tap | null | undefined;

/** The tap that started the app. */
export function openingTap() {
  if (opening === undefined) {
    const kept = store.getString('tap');
    store.delete('tap');
    opening = kept ? (JSON.parse(kept) as Tap) : lastTap();
  }
  return opening;
}
