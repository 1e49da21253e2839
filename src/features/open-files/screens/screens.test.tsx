/*
 * Renders the open-files screens with a store and a fake backend, whose routes are replaced
 * between steps to steer the next reply. The stored list lives in its module, outside any store,
 * so it outlasts an unmount and a fresh renderWithStore; the first test depends on that and on the
 * order of its steps.
 */
import { act, screen } from '@testing-library/react-native';

import type { ScreenProps } from '@/routes/navigation';
import { login, logout } from '@/store';
import { createTestStore, fakeBackend, renderWithStore, signedIn } from '@/testing';

import { dossiersApi, requestsApi } from '../api';
import '../forgetOnSignIn';
import { NewRequest } from './NewRequest';
import { NewRequestDetail } from './NewRequestDetail';
import { OpenFilesOverview } from './OpenFilesOverview';

/**
 * forceRefetch goes past the cached reply, and without a subscription the dispatch itself does not
 * keep the cache entry alive.
 */
const refetch = { forceRefetch: true, subscribe: false };
/**
 * findByRole waits for the button and rejects when it stays away, so awaiting it is an assertion
 * in itself.
 */
const button = (name: RegExp) => screen.findByRole('button', { name });

test('the stored files outlast an empty response, and are never shown to another citizen', async () => {
  const dossier = { id: 'a', name: 'Dak', createdAt: new Date().toISOString() };
  // Two entries share the id 'a' and one is null: Dak has to stay, Kopie has to go, and the null
  // must not break the list.
  const backend = fakeBackend({ '/dossiers': { body: [dossier, { ...dossier, name: 'Kopie' }, null] } });
  const { store } = renderWithStore(<OpenFilesOverview />, { user: signedIn() });
  await button(/^Dak/);
  expect(screen.queryByRole('button', { name: /^Kopie/ })).toBeNull();

  // The screen follows the empty reply, but the stored copy has to remain for the next step.
  backend.routes['/dossiers'] = { body: [] };
  await act(() => store.dispatch(dossiersApi.endpoints.getDossiers.initiate({}, refetch)));
  await screen.findByLabelText('U hebt geen lopende zaken');
  screen.unmount();

  // The new store has no cached reply and the request fails, so Dak can only come from the stored
  // list.
  backend.routes['/dossiers'] = { status: 500 };
  renderWithStore(<OpenFilesOverview />, { user: signedIn() });
  await button(/^Dak/);
  screen.unmount();

  // With another register number the owner no longer matches, which leaves the list empty and
  // brings up the alert.
  const person = { is18Plus: true, registration: { id: '44000000348' } };
  renderWithStore(<OpenFilesOverview />, { user: { ...signedIn(), person } });
  await screen.findByLabelText(/^Tijdelijk probleem/);
  screen.unmount();

  // Signed out, the files show until someone else has signed in.
  const { store: next } = renderWithStore(<OpenFilesOverview />);
  await button(/^Dak/);
  // Signing out again matters here: without an owner any stored list would show, so Dak's absence
  // proves that the list was deleted and not just hidden.
  act(() => void next.dispatch(login.fulfilled({ ...signedIn(), person }, '', undefined)));
  act(() => void next.dispatch({ type: logout.fulfilled.type }));
  expect(screen.queryByRole('button', { name: /^Dak/ })).toBeNull();
});

const requests = { body: [{ id: '1', title: 'Zorgbudget', provider: 'Agentschap Zorg' }] };

test('a failed first load of the requests shows the alert; a failed refetch keeps the list', async () => {
  const backend = fakeBackend({ '/service-requests': { status: 500 } });
  const props = { route: {} } as ScreenProps<'new-request'>;
  const { store } = renderWithStore(<NewRequest {...props} />, { user: signedIn() });
  await screen.findByLabelText(/^Er liep iets mis/);

  // The first round fills the list and the second fails; the same row has to be there after both.
  for (const reply of [requests, { status: 500 }]) {
    backend.routes['/service-requests'] = reply;
    await act(async () => {
      await store.dispatch(requestsApi.endpoints.getRequestForms.initiate(undefined, refetch));
      // The list renders its rows in batches, 50 ms apart.
      await new Promise((resolve) => setTimeout(resolve, 100));
    });
    await button(/^Zorgbudget/);
  }
});

test("a municipality's request stays its own when the codes come as numbers", async () => {
  fakeBackend({ '/service-requests': { body: [{ id: '1', title: 'Parkeerkaart', nisCodes: [11002] }] } });
  const { data } = await createTestStore().dispatch(requestsApi.endpoints.getRequestForms.initiate());
  expect(data?.[0]?.nisCodes).toEqual(['11002']);
});

test('of a hundred requests only the first are rendered', async () => {
  // The names run from Premie 0 to Premie 99 without leading zeros, so the pattern for Premie 0
  // matches a single row.
  const body = Array.from({ length: 100 }, (_, index) => ({ id: `${index}`, title: `Premie ${index}` }));
  fakeBackend({ '/service-requests': { body } });
  const props = { route: {} } as ScreenProps<'new-request'>;
  renderWithStore(<NewRequest {...props} />, { user: signedIn() });
  await button(/^Premie 0/);
  expect(screen.getAllByRole('button', { name: /^Premie/ }).length).toBeLessThan(50);
  screen.unmount();
});

test('the detail shows a loader first, and no button for a request without links', async () => {
  fakeBackend({ '/service-requests': requests });
  const props = { route: { params: { id: '1' } } } as ScreenProps<'new-request-detail'>;
  renderWithStore(<NewRequestDetail {...props} />, { user: signedIn() });
  // getByText does not wait, so this has to come before the first await, while the reply is still
  // pending. The provider's name then marks the end of loading; without that wait the missing
  // button would prove nothing.
  screen.getByText('Aan het laden');
  await screen.findByText('Agentschap Zorg');
  expect(screen.queryByLabelText('Dienstverlening aanvragen')).toBeNull();
});
