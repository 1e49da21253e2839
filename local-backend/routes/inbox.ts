/*
 * Serves a citizen's notifications and remembers which were read. What was read is kept as ids
 * apart from the samples and laid over them on each request, so the list, the count and the lookup
 * agree.
 */
import type { InboxNotification } from '@/features/inbox/records';

import { type Call, Refusal, routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { rememberedPerCitizen } from '../world/citizens.ts';
import { resized, sampleNotifications } from '../world/inbox.ts';

declare module '../settings.ts' {
  interface Settings {
    /** The number of notifications, and of eBox documents, such as 0 or 1000. Without it, the samples. */
    inboxSize?: number;
  }
}
addSettings({ inboxSize: undefined });

const readIds = rememberedPerCitizen(() => new Set<string>());

function notifications(call: Call): InboxNotification[] {
  const read = readIds(call);
  const all = resized(sampleNotifications(), 'date', settings.inboxSize);
  // An item that is read in the samples stays read; the set can only add to that.
  return all.map((item) => ({ ...item, isRead: item.isRead || read.has(item.id) }));
}

function find(call: Call<'id'>) {
  const notification = notifications(call).find(({ id }) => id === call.params.id);
  if (!notification) throw new Refusal(404, 'Unknown notification');
  return notification;
}

/**
 * Marking goes through find, so an unknown id ends in a 404 and never enters the set.
 */
export const inbox = routes({
  'GET /notifications': notifications,
  'GET /notifications/count': (call) => ({
    count: notifications(call).filter(({ isRead }) => !isRead).length,
  }),
  'GET /notifications/{id}': find,
  'POST /notifications/{id}/read': (call) => void readIds(call).add(find(call).id),
});
