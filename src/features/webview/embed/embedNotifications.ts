import { parseISO } from 'date-fns/parseISO';
import * as v from 'valibot';

import config from '@/config';
import type { NotificationContent, ScheduledNotification } from '@/platform/notifications/types';
import { lenient, optionalText } from '@/shared/responseSchema';

import { type Embed, embedLink, routeLink, routeParams } from './embedLinks';
import type { Session } from './protocol/Session';

const notificationRequest = v.object({
  content: v.looseObject({
    subtitle: optionalText,
    body: optionalText,
    priority: optionalText,
    data: lenient(v.looseObject({})),
  }),
  action: lenient(
    v.looseObject({ type: optionalText, url: optionalText, route: optionalText, params: routeParams }),
  ),
  trigger: v.nullish(v.object({ date: v.string() })),
});

export type EmbedNotificationRequest = v.InferOutput<typeof notificationRequest>;

/** The page that schedules, lists or cancels. */
type Requester = Pick<Session, 'clientId' | 'origin'>;

/** The page's own data, with what the app needs to list the notification and to open it. */
type EmbedNotificationData = Record<string, unknown> & {
  __triggerDate?: string;
  __action?: EmbedNotificationRequest['action'];
  __origin?: string;
  type: 'embed';
  client?: string;
  url?: string;
};

/** What a tap on the notification opens. */
function tapTarget({ action: given, content: { data } }: EmbedNotificationRequest, embed: Embed) {
  const action: typeof given =
    given ?? (typeof data?.url === 'string' ? { type: 'embed', url: data.url } : undefined);
  if (action?.type === 'embed') {
    const url = new URL(action.url ?? '', embed.url).href;
    return { action: { ...action, url }, link: embedLink({ ...embed, url }) };
  }
  const isRoute = action?.type === 'hostRoute';
  return { action, link: isRoute ? routeLink(action.route ?? '', action.params) : undefined };
}

/** The local notification for a page's request. Throws when the request can't be read. */
export function toNotification(payload: unknown, embed: Embed, { clientId, origin }: Requester = {}) {
  const request = v.parse(notificationRequest, payload);
  const { content: given, trigger } = request;
  const date = trigger ? parseISO(trigger.date) : undefined;
  if (date && Number.isNaN(date.getTime())) throw new Error('The trigger date is not in ISO 8601 format');

  const { action, link } = tapTarget(request, embed);
  const data: EmbedNotificationData = {
    ...given.data,
    __triggerDate: trigger?.date,
    __action: action,
    __origin: origin,
    type: 'embed',
    client: clientId,
    url: link,
  };
  const content: NotificationContent = {
    ...given,
    // A page can't pose as another sender.
    title: config.name,
    body: given.body ?? '',
    priority: given.priority === 'low' || given.priority === 'high' ? given.priority : 'default',
    data,
  };
  return { content, date };
}

/**
 * The notifications that pages of this origin have scheduled. Earlier versions stored no origin; any page may still
 * cancel those, or the citizen would be stuck with them.
 */
export const scheduledFrom = (origin: string | undefined, notifications: ScheduledNotification[]) =>
  notifications.filter(
    ({ content: { data } }) => data?.type === 'embed' && (data.__origin ?? origin) === origin,
  );

/** The notifications that one page has scheduled, in the form in which it requested them. */
export function listingOf(notifications: ScheduledNotification[], { clientId, origin }: Requester) {
  return scheduledFrom(origin, notifications)
    .filter(({ content: { data } }) => data?.client === clientId)
    .map(({ id, content: { title = '', subtitle = '', body, data: stored } }) => {
      const { __triggerDate: date, __action: action, __origin, ...data } = stored ?? {};
      const trigger = date ? { date } : undefined;
      return { identifier: id, content: { title, subtitle, body, data }, action, trigger };
    });
}
