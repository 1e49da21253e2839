/*
 * Converts the tester's form into the groups that the recycling scheduler takes, and lists the
 * planned reminders by time.
 */
import { addSeconds } from 'date-fns/addSeconds';
import { parseISO } from 'date-fns/parseISO';

import {
  EXCEPTIONAL_SUFFIX,
  type ReminderGroup,
  scheduledReminders,
  scheduleRecycleNotifications,
} from '@/features/recycling';
import { requestNotificationPermission } from '@/platform/notifications';

export type TestReminder = {
  /** Seconds from now. */
  offset: string;
  /** The day of the collection, as "yyyy-MM-dd". */
  date: string;
  fractions: string[];
  subtitle: string;
  timingText: string;
  hasException: boolean;
  exceptionText: string;
};

export async function scheduleTestReminder(reminder: TestReminder) {
  const { offset, date, fractions, subtitle, timingText, hasException, exceptionText } = reminder;
  await requestNotificationPermission();
  // `parseISO` reads a day without a time as local midnight. One hour ahead of UTC, the key is
  // therefore 23:00 on the day before.
  const key = parseISO(date).toISOString();
  const collections = fractions.map((name) => ({ fraction: { logo: 'batteries', name } }));
  const groups: ReminderGroup[] = [[key, collections]];
  // First in the list but with the later trigger: an offset of 5 gives 5 seconds for the normal
  // group and 6 for this one.
  if (hasException) groups.unshift([key + EXCEPTIONAL_SUFFIX, collections]);
  const triggerOf = (_: Date, isExceptional: boolean) =>
    addSeconds(new Date(), Number(offset) + (isExceptional ? 1 : 0));
  await scheduleRecycleNotifications(groups, triggerOf, subtitle, timingText, exceptionText);
}

export const remindersByTime = async () =>
  (await scheduledReminders()).sort((one, other) => one.date.getTime() - other.date.getTime());
