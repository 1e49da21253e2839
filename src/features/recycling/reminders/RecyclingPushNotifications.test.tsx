/*
 * Renders the component against a fake backend and reads the plans it hands to a mocked
 * replaceReminders. Nothing reaches the phone's schedule here. The steps build on each other:
 * switch on, add a second kind, break the response, switch off.
 */
import { act, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';

import { apiSlice, notificationSettingsSlice } from '@/store';
import { fakeBackend, renderWithStore, type Reply } from '@/testing';

import { RecyclingPushNotifications } from './RecyclingPushNotifications';
import { replaceReminders } from './scheduling';

jest.mock('./scheduling', () => ({ replaceReminders: jest.fn() }));

const { updateRecycleGlobalEnabled, updateRecycleDayOfEnabled } = notificationSettingsSlice.actions;
const address = { municipalityId: '49001', streetId: '1001', postalCode: '9995', number: '12' };
const tomorrow = { timestamp: addDays(new Date(), 1).toISOString(), fraction: { name: 'PMD' } };
/**
 * The length of a plan counts batches, not reminders: one for each enabled kind plus one for the
 * final reminder.
 */
const lastPlan = () => jest.mocked(replaceReminders).mock.lastCall?.[0];

test.each<[string, Reply]>([
  ['an empty', { body: [] }],
  ['a failed', { status: 500, body: {} }],
])(
  '%s response keeps the reminders of an unchanged address; switching off cancels them',
  async (_, reply) => {
    // The unreadable timestamp must be dropped before planning, as planReminders would throw on
    // turning it into an ISO key.
    const backend = fakeBackend({ '/recycling/collections': { body: [tomorrow, { timestamp: 'ooit' }] } });
    const { store } = renderWithStore(<RecyclingPushNotifications />, {
      user: { address, canUseAddress: 'allowed' },
    });
    act(() => void store.dispatch(updateRecycleGlobalEnabled(true)));
    await waitFor(() => expect(lastPlan()).toHaveLength(2));
    act(() => void store.dispatch(updateRecycleDayOfEnabled(true)));
    await waitFor(() => expect(lastPlan()).toHaveLength(3));

    // Swapped before the cache is reset, so that the refetch gets this reply.
    backend.routes['/recycling/collections'] = reply;
    await act(async () => {
      store.dispatch(apiSlice.util.resetApiState());
      await new Promise(requestAnimationFrame);
    });
    await waitFor(() => expect(backend.requests).toHaveLength(2));
    // The plan already had three batches, so the check below proves something only once the second
    // response has been handled.
    await act(async () => {
      await Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk()));
      await new Promise(requestAnimationFrame);
    });
    expect(lastPlan()).toHaveLength(3);

    act(() => void store.dispatch(updateRecycleGlobalEnabled(false)));
    await waitFor(() => expect(lastPlan()).toEqual([]));
  },
);
