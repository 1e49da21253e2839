/*
 * Runs replaceReminders against a fake phone, a map from notification id to content. Its calls
 * finish late or fail on demand, which exposes overlapping passes and leftovers of a failed one.
 */
import type { NotificationContent } from '@/platform/notifications/types';

import { RecyclingLogger, replaceReminders } from './scheduling';

/** The phone's schedule. Every call takes a while, as a native call does. */
const mockPhone = new Map<string, NotificationContent>();
const mockPause = () => new Promise((resolve) => setTimeout(resolve));

// Jest moves this call above the imports, and its factory may only use outer variables whose names
// start with `mock`.
jest.mock('@/platform/notifications', () => ({
  scheduledNotifications: async () => [...mockPhone].map(([id, content]) => ({ id, content })),
  cancelNotification: (id: string) => mockPause().then(() => mockPhone.delete(id)),
  scheduleNotification: async (content: NotificationContent) => {
    // Fails before the pause, while other calls of the same batch are still under way.
    if (content.body === 'refused') throw new Error('refused');
    await mockPause();
    mockPhone.set(content.body, content);
  },
}));

const batch = (...bodies: string[]) => ({
  reminders: bodies.map((body) => ({ content: { body, data: { type: 'recycle' } }, date: new Date() })),
});

beforeEach(() => {
  mockPhone.clear();
  // Has no reminder type, so it must survive each pass.
  mockPhone.set('other', { body: 'Of another feature' });
});

test('a change during a pass leaves only the newest reminders', async () => {
  void replaceReminders([batch('first'), batch('first final')]);
  await mockPause();
  // Queued behind the first pass and overtaken by the next call before its turn, so it never runs.
  void replaceReminders([batch('refused')]);
  await replaceReminders([batch('newest')]);
  expect([...mockPhone.keys()]).toEqual(['other', 'newest']);
});

test('a failure ends its pass, and the next pass clears what it left', async () => {
  const error = jest.spyOn(RecyclingLogger, 'error').mockImplementation(() => {});
  await replaceReminders([batch('refused', 'slow'), batch('final')]);
  expect(error).toHaveBeenCalledWith('Error scheduling notifications', expect.any(Error));
  // 'slow' is there because a pass waits for its whole batch, and 'final' is absent because the
  // failure stopped the batches after it.
  expect([...mockPhone.keys()]).toEqual(['other', 'slow']);

  await replaceReminders([]);
  expect([...mockPhone.keys()]).toEqual(['other']);
});
