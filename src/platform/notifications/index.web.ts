import {
  add,
  answers,
  askedForNotifications,
  badge,
  notifications,
  startedWith,
  tappedNotifications,
} from '../simulated';
import type { Notifications } from './types';

export const scheduleNotification: Notifications['scheduleNotification'] = async (content, date) => {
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

export const notificationPermission: Notifications['notificationPermission'] = async () =>
  askedForNotifications.get() ? answers.notificationPermission : 'undetermined';

export const requestNotificationPermission: Notifications['requestNotificationPermission'] = async () => {
  askedForNotifications.set(true);
  return answers.notificationPermission;
};

export const initialNotification: Notifications['initialNotification'] = async () =>
  startedWith('notification') ?? null;

export const subscribeToTappedNotifications: Notifications['subscribeToTappedNotifications'] =
  tappedNotifications.subscribe;

export const setBadge: Notifications['setBadge'] = badge.set;
