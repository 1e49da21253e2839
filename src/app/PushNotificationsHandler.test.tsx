import { act } from '@testing-library/react-native';

import { notificationSettingsSlice } from '@/store';
import { renderWithStore } from '@/testing';

import { PushNotificationsHandler } from './PushNotificationsHandler';

jest.mock('@/platform/push', () => ({ deviceToken: async () => 'token' }));

const { updateEboxEnabled } = notificationSettingsSlice.actions;

test('a phone counts as registered only after the backend confirms it', async () => {
  let status = 500;
  const sent: string[] = [];
  globalThis.fetch = jest.fn(async (input: Request) => {
    sent.push(input.url.replace(/.*\//, ''));
    return new Response('{}', { status });
  }) as never;
  const { store } = renderWithStore(<PushNotificationsHandler />, {
    user: { person: { registration: { id: '1' } } },
  });
  const registered = () => store.getState().notificationSettings.deviceTokens;
  const choose = (enabled: boolean) => act(async () => void store.dispatch(updateEboxEnabled(enabled)));

  await choose(true);
  expect(registered()).toEqual({});
  status = 200;
  await choose(false);
  await choose(true);
  expect(registered()).toEqual({ 1: 'token' });
  await choose(false);
  expect(registered()).toEqual({});
  expect(sent).toEqual(['device', 'device', 'delete-device']);
});
