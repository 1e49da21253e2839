import { act } from '@testing-library/react-native';

import { subscribeToAppState } from '@/platform/appState';
import { notificationSettingsSlice } from '@/store';
import { renderWithStore, setOnline } from '@/testing';

import { PushNotificationsHandler } from './PushNotificationsHandler';

jest.mock('@/platform/appState', () => ({
  currentAppState: () => 'active',
  subscribeToAppState: jest.fn(() => () => {}),
}));
jest.mock('@/platform/push', () => ({ deviceToken: async () => 'token' }));

const { updateEboxEnabled } = notificationSettingsSlice.actions;

test('a phone counts as registered only after the backend confirms it, and tries until then', async () => {
  let status = 500;
  const sent: string[] = [];
  globalThis.fetch = jest.fn(async (input: Request) => {
    sent.push(input.url.replace(/.*\//, ''));
    return new Response('OK', { status });
  }) as never;
  const { store } = renderWithStore(<PushNotificationsHandler />, {
    user: { person: { registration: { id: '1' } } },
  });
  const registered = () => store.getState().notificationSettings.deviceTokens;
  const choose = (enabled: boolean) => act(async () => void store.dispatch(updateEboxEnabled(enabled)));

  await choose(true);
  await act(async () => jest.mocked(subscribeToAppState).mock.lastCall![0]('active'));
  expect([sent.length, registered()]).toEqual([2, {}]);
  status = 200;
  await act(async () => setOnline(false));
  await act(async () => setOnline(true));
  expect(registered()).toEqual({ 1: 'token' });
  await choose(false);
  expect(registered()).toEqual({});
  expect(sent).toEqual(['device', 'device', 'device', 'delete-device']);
});
