import {
  add,
  badge,
  notifications,
  permissionStatus,
  requestPermission,
  startedWith,
  tappedNotifications,
} from '../simulated';
import type { Notifications, Permission } from './types';

export const scheduleNotification: Notifications['scheduleNotification'] = async (
  content,
  date = new Date(),
) => {
  const id = crypto.randomUUID();
  add(notifications, { id, content, date: date.toISOString() });
  return id;
};

export const scheduledNotifications: Notifications['scheduledNotifications'] = async () =>
  notifications
    .get()
    .map((notification) => ({ ...notification, date: new Date(notification.date) }))
    .filter(({ date }) => date.getTime() > Date.now());

export const cancelNotification: Notifications['cancelNotification'] = async (id) =>
  notifications.set(notifications.get().filter((notification) => notification.id !== id));

const toState = (status: Permission) => ({
  status,
  granted: status === 'granted',
  canAskAgain: status !== 'denied',
});

export const notificationPermission: Notifications['notificationPermission'] = async () =>
  toState(permissionStatus('notification'));

export const requestNotificationPermission: Notifications['requestNotificationPermission'] = async () =>
  toState(await requestPermission('notification'));

export const initialNotification: Notifications['initialNotification'] = async () =>
  startedWith('notification') ?? null;

export const subscribeToTappedNotifications: Notifications['subscribeToTappedNotifications'] =
  tappedNotifications.subscribe;

export const setBadge: Notifications['setBadge'] = badge.set;
