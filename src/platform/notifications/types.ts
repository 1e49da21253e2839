export type NotificationContent = { title?: string; body: string; data?: Record<string, unknown> };
export type ScheduledNotification = { id: string; content: NotificationContent; date: Date };
export type Permission = 'granted' | 'denied' | 'undetermined';

/** Notifications that the app itself plans on this phone. */
export interface Notifications {
  scheduleNotification(content: NotificationContent, date: Date): Promise<string>;
  scheduledNotifications(): Promise<ScheduledNotification[]>;
  cancelNotification(id: string): Promise<void>;
  notificationPermission(): Promise<Permission>;
  requestNotificationPermission(): Promise<Permission>;
  /** The notification whose tap started the app. */
  initialNotification(): Promise<NotificationContent | null>;
  /** A notification tapped while the app runs. */
  subscribeToTappedNotifications(listener: (content: NotificationContent) => void): () => void;
  /** The number on the app's icon; 0 takes it away. */
  setBadge(count: number): void;
}
