import './prefetch';

import { act, waitFor } from '@testing-library/react-native';

import { login } from '@/store';
import { createTestStore, fakeBackend, renderHookWithStore, signedIn } from '@/testing';

import { eboxApi, markDocumentAsRead, parseEboxError } from './eboxApi';
import { useUnreadNotifications } from './useUnreadNotifications';

const { eboxList, eboxItem, markAsPaid, revokeConsent } = eboxApi.endpoints;

const invoice = (id: string) => ({
  id,
  receivedAt: '2026-03-11T08:00:00Z',
  read: false,
  paymentInfo: { paymentStatus: { markedAsPaid: false } },
});
const routes = () => ({
  '/notifications/count': { body: { count: 3 } },
  '/ebox': { body: { items: [invoice('listed'), null], unreadCount: 2 } },
  '/ebox/listed': { body: invoice('listed') },
  '/ebox/a%3D': { body: invoice('a=') },
});

async function storeWithDocuments() {
  const backend = fakeBackend(routes());
  const store = createTestStore({ user: signedIn() });
  await store.dispatch(eboxList.initiate());
  for (const id of ['listed', 'a%3D']) await store.dispatch(eboxItem.initiate({ id }));
  return { backend, store, list: () => eboxList.select()(store.getState()).data! };
}

test.each(['listed', 'a='])('opening the document %s twice lowers the count once', async (id) => {
  const { store, list } = await storeWithDocuments();
  store.dispatch(markDocumentAsRead(id));
  store.dispatch(markDocumentAsRead(id));
  expect(list().unreadCount).toBe(1);
});

test('a payment mark shows in every copy at once, and is undone when it fails', async () => {
  const { store, list, backend } = await storeWithDocuments();
  const statuses = () =>
    [list().items[0], eboxItem.select({ id: 'listed' })(store.getState()).data].map(
      (item) => item?.paymentInfo?.paymentStatus,
    );

  const request = store.dispatch(markAsPaid.initiate({ id: 'listed', url: '/a?b=c', markAsPaid: true }));
  expect(statuses()).toEqual(Array(2).fill({ markedAsPaid: true, dateMarkedAsPaid: expect.any(String) }));
  await request;
  await waitFor(() => expect(statuses()).toEqual(Array(2).fill({ markedAsPaid: false })));
  expect(backend.requests.at(-1)?.url).toMatch(/\/bfa\/ebox\/payment-status\?url=%2Fa%3Fb%3Dc$/);
});

test('an id from a link stays within its path segment', async () => {
  const { store, backend } = await storeWithDocuments();
  await store.dispatch(eboxItem.initiate({ id: '../revoke?a' }));
  expect(backend.paths().at(-1)).toBe('/ebox/..%2Frevoke%3Fa');
});

test.each([
  [200, false, 3],
  [500, true, 5],
])('unlinking with status %i leaves the link %s and %i unread', async (status, isLinked, count) => {
  fakeBackend({ ...routes(), '/ebox/revoke': { status, body: {} } });
  const { store, result } = renderHookWithStore(useUnreadNotifications, { user: signedIn() });
  await waitFor(() => expect(result.current.unreadCount).toBe(5));
  await act(async () => void (await store.dispatch(revokeConsent.initiate())));
  await waitFor(() => expect(result.current.unreadCount).toBe(count));
  expect(store.getState().user.person?.eboxActive).toBe(isLinked);
});

test('unlinking drops the cached documents', async () => {
  const { store, backend } = await storeWithDocuments();
  backend.routes['/ebox/revoke'] = { body: {} };
  await store.dispatch(revokeConsent.initiate());
  await waitFor(() => expect(JSON.stringify(store.getState().api.queries)).not.toContain('receivedAt'));
});

test('only a successful sign-in fetches the inbox', async () => {
  const backend = fakeBackend(routes());
  const store = createTestStore();
  store.dispatch(login.fulfilled({}, '', undefined));
  await new Promise(requestAnimationFrame);
  expect(backend.paths()).toEqual([]);
  store.dispatch(login.fulfilled(signedIn(), '', undefined));
  await waitFor(() => expect(backend.paths()).toEqual(['/ebox', '/notifications/count', '/notifications']));
});

test.each([
  [{ data: { fouten: [null, { type: 'zandoria_foutmelding_geentoegang_fas' }] } }, true],
  [{ data: { fouten: [{ type: 'other' }] } }, false],
  [{ status: 'FETCH_ERROR' }, false],
  [undefined, false],
])('the error %j asks for a new link: %s', (error, needsNewEBoxConnection) => {
  expect(parseEboxError(error)).toEqual({ needsNewEBoxConnection });
});
