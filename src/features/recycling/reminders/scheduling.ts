import { createLogger } from '@/platform/log';
import { cancelNotification, scheduledNotifications, scheduleNotification } from '@/platform/notifications';

import {
  type Reminder,
  REMINDER_TYPE,
  type ReminderBatch,
  type ReminderGroup,
  remindersFor,
  type TriggerBuilder,
} from './reminderPlan';

export const RecyclingLogger = createLogger('RECYCLING');

export const scheduledReminders = async () =>
  (await scheduledNotifications()).filter(({ content }) => content.data?.type === REMINDER_TYPE);

/** Also waits for the other calls when one fails: the next pass would miss what they schedule. */
async function finishAll(calls: Promise<unknown>[]) {
  await Promise.allSettled(calls);
  await Promise.all(calls);
}

const schedule = (reminders: Reminder[]) =>
  finishAll(reminders.map(({ content, date }) => scheduleNotification(content, date)));

/** Adds reminders with the caller's own moments and texts to those already scheduled. */
export const scheduleRecycleNotifications = (
  groups: ReminderGroup[],
  triggerOf: TriggerBuilder,
  subtitle: string,
  label: string,
  exceptionalLabel: string,
) => schedule(remindersFor(groups, triggerOf, { subtitle, label, exceptionalLabel }, new Date()));

async function runPass(plan: ReminderBatch[]) {
  const current = await scheduledReminders();
  if (current.length || plan.length) RecyclingLogger.debug('Cleared all current recycling notifications');
  await finishAll(current.map(({ id }) => cancelNotification(id)));
  for (const { reminders, logLine } of plan) {
    if (logLine) RecyclingLogger.debug(logLine);
    await schedule(reminders);
  }
}

let passes = Promise.resolve();
let newestPlan: ReminderBatch[] | undefined;

/** Replaces all scheduled reminders. Calls run one at a time, and only the newest queued call runs. */
export function replaceReminders(plan: ReminderBatch[]) {
  newestPlan = plan;
  passes = passes
    .then(() => (plan === newestPlan ? runPass(plan) : undefined))
    .catch((error: unknown) => RecyclingLogger.error('Error scheduling notifications', error));
  return passes;
}
