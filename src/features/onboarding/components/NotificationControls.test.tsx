/*
 * Tests the notification switches with a mocked permission request and alert. In each test, show
 * must come first: it sets the permission answer and renders the switches with a prepared store.
 * Then press taps a switch found by its label, and the outcome is read from the screen or the
 * store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import config from '@/config';
import { showAlert } from '@/platform/alert';
import { requestNotificationPermission } from '@/platform/notifications';
import { renderWithStore, signedIn } from '@/testing';

import { NotificationControls } from './NotificationControls';

jest.mock('@/platform/alert');
jest.mock('@/platform/notifications');
// The factory replaces the whole module, so useFeatures is the only export that code under test
// can get from it.
jest.mock('@/config/features', () => ({ useFeatures: () => ({ 'cvt-app-galdrum': { enabled: true } }) }));

const embedId = config.GALDRUM_CLIENT;
const address = { street: 'Markt', number: '3', postalCode: '9996', municipality: 'Korvaal' };

/**
 * The user is signed in and has an address that may be used, so neither the login nor the address
 * screen comes between a press and its change.
 */
function show(granted: boolean, enabled: boolean) {
  // The mock outlives a single case; without clearing, the alert counts would add up.
  jest.mocked(showAlert).mockClear();
  jest
    .mocked(requestNotificationPermission)
    .mockResolvedValue({ granted, status: granted ? 'granted' : 'denied', canAskAgain: false });
  const setting = { enabled, promptDismissed: enabled };
  const moment = { enabled: false, time: '2022-01-01T19:00:00Z' };
  return renderWithStore(<NotificationControls />, {
    user: { ...signedIn(), address, canUseAddress: 'allowed' },
    galdrum: { active: true },
    notificationSettings: {
      ebox: setting,
      recycling: { ...setting, dayBefore: moment, dayOf: moment },
      embeds: { [embedId]: setting },
    },
  }).store;
}

/**
 * The loop does not await, so with two presses the second comes before the permission answer can
 * be handled.
 */
const press = (name: RegExp, times = 1) =>
  act(async () => {
    for (let count = 0; count < times; count++) fireEvent.press(screen.getByRole('switch', { name }));
  });

// Turning off needs no permission: in the third row it is denied, yet the switch goes off without
// an alert.
describe.each([/eBox/, /Afvalophaling/, /Galdrum/])('the switch %s', (name) => {
  test.each([
    { granted: true, before: false, after: true, alerts: 0 },
    { granted: false, before: false, after: false, alerts: 1 },
    { granted: false, before: true, after: false, alerts: 0 },
  ])('goes from $before to $after when granted is $granted', async ({ granted, before, after, alerts }) => {
    show(granted, before);
    await press(name);
    expect(screen.getByRole('switch', { name, checked: after })).toBeTruthy();
    expect(showAlert).toHaveBeenCalledTimes(alerts);
  });
});

// Both presses start from the rendered value false, so both aim for true and the second does not
// undo the first.
test('two presses during the permission request end in one state', async () => {
  const store = show(true, false);
  await press(/eBox/, 2);
  expect(store.getState().notificationSettings.ebox.enabled).toBe(true);
});

// Starts with both fields true, so clearing only enabled would fail the test.
test('after Galdrum is turned off, its page may ask for consent again', async () => {
  const store = show(true, true);
  await press(/Galdrum/);
  expect(store.getState().notificationSettings.embeds[embedId]).toEqual({
    enabled: false,
    promptDismissed: false,
  });
});
