type NotificationPriority = 'low' | 'default' | 'high' | 'max';
export type NotificationContent = {
  title?: string;
  subtitle?: string;
  body: string;
  data?: Record<string, unknown>;
  /** On iOS "low" is delivered passively and "high" as time-sensitive. Phones don't report it back. */
  priority?: NotificationPriority;
};
export type ScheduledNotification = { id: string; content: NotificationContent; date: Date };
export type Permission = 'granted' | 'denied' | 'undetermined';
type PermissionState = { status: Permission; granted: boolean; canAskAgain: boolean };

/** Local notifications. */
export interface Notifications {
  /** Schedules a notification with sound and returns its id. Without a date it is delivered at once. */
  scheduleNotification(content: NotificationContent, date?: Date): Promise<string>;
  scheduledNotifications(): Promise<ScheduledNotification[]>;
  cancelNotification(id: string): Promise<void>;
  notificationPermission(): Promise<PermissionState>;
  requestNotificationPermission(): Promise<PermissionState>;
  /** The notification that was tapped to launch the app. */
  initialNotification(): Promise<NotificationContent | null>;
  /** A notification tapped while the app runs. */
  subscribeToTappedNotifications(listener: (content: NotificationContent) => void): () => void;
  /** Sets the badge on the app's icon; 0 removes it. */
  setBadge(count: number): void;
}
