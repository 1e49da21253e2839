export { NextCollectionsSection } from './components/NextCollectionsSection';
export { RecyclingPushNotifications } from './reminders/RecyclingPushNotifications';
export { EXCEPTIONAL_SUFFIX, type ReminderGroup } from './reminders/reminderPlan';
export { scheduledReminders, scheduleRecycleNotifications } from './reminders/scheduling';
