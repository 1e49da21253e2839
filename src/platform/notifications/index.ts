import {
  AndroidImportance,
  AndroidNotificationPriority,
  cancelScheduledNotificationAsync,
  getAllScheduledNotificationsAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';

import { device } from '../device';
import { openingTap, subscribeToTaps, toContent } from './taps';
import type { Notifications } from './types';

// Show notifications in the foreground too.
setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
    priority: AndroidNotificationPriority.MAX,
  }),
});

const channelId = 'default';
/** Android shows no notification, and doesn't even ask for permission, without a channel. */
const makeChannel = async () => {
  if (device.system !== 'android') return;
  await setNotificationChannelAsync(channelId, { name: device.appName, importance: AndroidImportance.HIGH });
};

const interruptionLevels = {
  low: 'passive',
  default: 'active',
  high: 'timeSensitive',
  max: 'active',
} as const;

export const scheduleNotification: Notifications['scheduleNotification'] = async (content, date) => {
  const { priority = 'default' } = content;
  await makeChannel();
  const atOnce = device.system === 'android' ? { channelId } : null;
  return scheduleNotificationAsync({
    content: {
      ...content,
      data: { ...content.data, plannedFor: (date ?? new Date()).toISOString() },
      sound: true,
      priority,
      interruptionLevel: interruptionLevels[priority],
    },
    trigger: date ? { type: SchedulableTriggerInputTypes.DATE, date, channelId } : atOnce,
  });
};

export const scheduledNotifications: Notifications['scheduledNotifications'] = async () =>
  (await getAllScheduledNotificationsAsync()).map((request) => ({
    id: request.identifier,
    content: toContent(request),
    date: new Date(String(request.content.data?.plannedFor)),
  }));

export const cancelNotification: Notifications['cancelNotification'] = (id) =>
  cancelScheduledNotificationAsync(id);

export const notificationPermission: Notifications['notificationPermission'] = () => getPermissionsAsync();

export const requestNotificationPermission: Notifications['requestNotificationPermission'] = async () => {
  await makeChannel();
  return requestPermissionsAsync();
};

export const initialNotification: Notifications['initialNotification'] = async () => {
  const tap = openingTap();
  return tap && !tap.isPushed ? tap.content : null;
};

export const subscribeToTappedNotifications: Notifications['subscribeToTappedNotifications'] = (listener) =>
  subscribeToTaps((tap) => {
    if (!tap.isPushed) listener(tap.content);
  });

export const setBadge: Notifications['setBadge'] = (count) => {
  setBadgeCountAsync(count).catch(() => {
    // Not every Android launcher supports badges.
  });
};
