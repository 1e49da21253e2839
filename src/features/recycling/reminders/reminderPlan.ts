/*
 * Turns collections and settings into notifications with a moment and a text, without scheduling
 * anything. Collections are grouped by local day, with exceptional ones apart, and the string key
 * of a group carries both facts to the later steps. remindersFor makes the reminders of one kind
 * from those groups, and planReminders combines the enabled kinds with a final reminder. The
 * current time is a parameter, so the result does not depend on when the code runs.
 */
import { max } from 'date-fns/max';
import { parseISO } from 'date-fns/parseISO';
import { set } from 'date-fns/set';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import config from '@/config';
import { translate } from '@/i18n';
import type { NotificationContent } from '@/platform/notifications/types';
import { DateFormats, formatDateFull, formatISODate } from '@/shared/dates';
import type { RootState } from '@/store';

import type { RecyclingCollection } from '../api';
import { groupCollections } from '../collectionDays';

/**
 * Added by keyOf, detected by remindersFor and stripped by dayOfKey. It must never be part of an
 * ISO timestamp.
 */
export const EXCEPTIONAL_SUFFIX = '-exceptional';
/**
 * Stored in the data of each notification, where scheduledReminders looks for it. After a change
 * of this value, reminders scheduled under the old one would no longer be found or cancelled.
 */
export const REMINDER_TYPE = 'recycle';

/** iOS keeps 64 scheduled notifications per app. One of them is the final reminder. */
const MAX_REMINDERS = 63;
/**
 * Local time. Group days start at midnight, so setting the hour alone gives 20:00 sharp.
 */
const FINAL_REMINDER_HOUR = 20;

/** The key is an ISO timestamp of the day, followed by `EXCEPTIONAL_SUFFIX` for exceptional collections. */
export type ReminderGroup = [key: string, collections: Pick<RecyclingCollection, 'fraction'>[]];
/**
 * Gets local midnight of the collection day. A result before the current time drops the reminder,
 * while one equal to it is kept.
 */
export type TriggerBuilder = (day: Date, isExceptional: boolean) => Date;
export type Reminder = { content: NotificationContent; date: Date };
export type ReminderBatch = { reminders: Reminder[]; logLine?: string };

type ReminderSettings = Pick<RootState['notificationSettings']['recycling'], 'dayBefore' | 'dayOf'>;
type Texts = { subtitle: string; label: string; exceptionalLabel: string };

/**
 * Rounds to local midnight first, so collections at different hours of a day share a key. At
 * UTC+1, 07:00 on 3 March gives 2026-03-02T23:00:00.000Z: the date in the key can be a day early,
 * so read it through dayOfKey.
 */
const keyOf = ({ timestamp, exceptional }: RecyclingCollection) =>
  startOfDay(parseISO(timestamp)).toISOString() + (exceptional ? EXCEPTIONAL_SUFFIX : '');

const dayOfKey = (key: string) => parseISO(key.replace(EXCEPTIONAL_SUFFIX, ''));

const contentOf = (body: string, path: string): NotificationContent => ({
  title: config.name,
  body,
  data: { type: REMINDER_TYPE, url: `${config.SCHEME}://${path}` },
  priority: 'max',
});

/** One reminder per group, unless its moment has passed. */
export const remindersFor = (groups: ReminderGroup[], triggerOf: TriggerBuilder, texts: Texts, now: Date) =>
  groups
    .map(([key, collections]): Reminder => {
      const { subtitle, label, exceptionalLabel } = texts;
      const day = dayOfKey(key);
      const isExceptional = key.includes(EXCEPTIONAL_SUFFIX);
      // With the labels 'Morgen' and 'Wijziging' this gives 'Morgen: gft' for a usual collection
      // and 'Wijziging: morgen Glas' for an exceptional one.
      const lead = isExceptional ? `${exceptionalLabel}: ${label.toLowerCase()}` : `${label}:`;
      const names = collections.map(({ fraction }) => fraction.name).join(', ');
      return {
        content: { ...contentOf(`${lead} ${names}`, `recycling-overview/${formatISODate(day)}`), subtitle },
        date: triggerOf(day, isExceptional),
      };
    })
    .filter(({ date }) => date >= now);

/** An exceptional collection comes a second later, so that its notification is on top. */
const triggerAt =
  (time: Date, daysBefore: number): TriggerBuilder =>
  (day, isExceptional) =>
    set(subDays(day, daysBefore), {
      hours: time.getHours(),
      minutes: time.getMinutes(),
      seconds: isExceptional ? 1 : 0,
    });

/** Asks the citizen to open the app, which then schedules the next reminders. */
const finalReminder = (groups: ReminderGroup[]): Reminder => ({
  content: contentOf(translate('notifications:recycling.message.reminder'), 'recycling'),
  date: set(max(groups.map(([key]) => dayOfKey(key))), { hours: FINAL_REMINDER_HOUR }),
});

/** Everything to schedule: the reminders of the day before, those of the day itself and the final one. */
export function planReminders(
  collections: RecyclingCollection[],
  { dayBefore, dayOf }: ReminderSettings,
  now: Date,
): ReminderBatch[] {
  const kinds = [
    {
      ...dayBefore,
      name: 'day before',
      daysBefore: 1,
      label: translate('notifications:recycling.message.dayBefore'),
    },
    { ...dayOf, name: 'day of', daysBefore: 0, label: translate('notifications:recycling.message.dayOf') },
  ].filter(({ enabled }) => enabled);
  // Without the first check, switching both kinds off would still schedule the final reminder.
  if (!kinds.length || !collections.length) return [];

  // The limit is shared between the kinds: 63 groups for one, 31 for two. The first groups are
  // kept, so their order matters. A day with usual and exceptional collections takes two places.
  const groups = groupCollections(collections, keyOf).slice(0, Math.floor(MAX_REMINDERS / kinds.length));
  const subtitle = translate('notifications:recycling.message.subtitle');
  const exceptionalLabel = translate('notifications:recycling.message.exceptional');
  return [
    ...kinds.map(({ name, time, daysBefore, label }) => ({
      reminders: remindersFor(
        groups,
        triggerAt(parseISO(time), daysBefore),
        { subtitle, label, exceptionalLabel },
        now,
      ),
      logLine: `Scheduled ${groups.length} notifications ${name} ${formatDateFull(time, DateFormats.TIME)}`,
    })),
    { reminders: [finalReminder(groups)].filter(({ date }) => date >= now) },
  ];
}
