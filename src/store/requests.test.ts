import * as v from 'valibot';

import { TRANSFER_TIMEOUT } from '@/platform/timeout';
import { createTestStore, fakeBackend, never, type Reply, setOnline, signedIn } from '@/testing';

import { apiSlice } from './api';
import { messagesApi } from './endpoints/messages';
import { authorizedTransfer, getMe, refresh } from './session';
import { logout, userSlice } from './slices/user';

const { count, download, send } = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    count: build.query({ query: (_: void) => '/count', responseSchema: v.number() }),
    download: build.query<unknown, void>({ query: () => ({ url: '/slow', timeout: TRANSFER_TIMEOUT }) }),
    send: build.mutation<unknown, object>({ query: (body) => ({ url: '/slow', method: 'POST', body }) }),
  }),
}).endpoints;

const renewed = { body: { tokenSet: { refreshToken: 'next' }, token: { accessToken: 'new' } } };
const expired = () => createTestStore({ user: signedIn(-60) });

let backend: ReturnType<typeof fakeBackend>;
beforeEach(() => {
  backend = fakeBackend({
    '/authorization/refresh': renewed,
    '/v2/users/me': { body: { firstNames: ['Anneke'] } },
    '/count': { body: 3 },
    '/slow': never,
  });
});

afterEach(() => jest.restoreAllMocks());

const headerOf = (path: string, name: string) =>
  backend.requests[backend.paths().lastIndexOf(path)]?.headers.get(name);

test('a request waits for the due refresh, but not for the person, and names the tenant', async () => {
  backend.routes['/v2/users/me'] = never;
  jest.useFakeTimers({ advanceTimers: true });
  const store = expired();
  expect((await store.dispatch(count.initiate())).data).toBe(3);
  expect(headerOf('/count', 'authorization')).toBe('Bearer new');
  expect(backend.requests.map(({ headers }) => headers.get('x-tenant'))).toEqual(Array(3).fill('korvaal'));
  expect(await store.dispatch(authorizedTransfer(async ({ headers }) => headers))).toEqual({
    authorization: 'Bearer new',
    'x-tenant': 'korvaal',
  });
});

test.each([
  ['three hours ahead', 3, true, 0],
  ['three hours behind', -3, true, 0],
  ["ahead, of a backend that doesn't tell the time", 3, false, 0],
  ['right, but which sleeps before the response arrives', 0, true, 40],
])('with a clock that is %s, a token is renewed only when due', async (_, hours, tellsTime, asleep) => {
  const realTime = Date.now;
  let passed = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => realTime() + passed * 60_000);
  backend.routes['/authorization/refresh'] = () => {
    const time = Date.now() - hours * 3_600_000;
    const expiresAt = time / 1000 + 3600;
    const tokens = {
      tokenSet: { refreshToken: 'next', expiresAt },
      token: { accessToken: 'new', expiresAt },
    };
    passed += asleep;
    return { body: tokens, headers: tellsTime ? { date: new Date(time).toUTCString() } : undefined };
  };
  backend.routes['/v2/users/me'] = { body: signedIn().person };
  const store = expired();
  const ask = () => store.dispatch(count.initiate(undefined, { forceRefetch: true }));
  const renewals = () => backend.paths().filter((path) => path === '/authorization/refresh').length;
  await ask();
  expect((await ask()).data).toBe(3);
  expect([headerOf('/count', 'authorization'), renewals()]).toEqual(['Bearer new', 1]);

  passed = 61;
  await ask();
  expect(renewals()).toBe(2);

  // The phone corrects its clock.
  passed = -60;
  await ask();
  await ask();
  expect(renewals()).toBe(3);
});

test('offline an expired token is neither renewed nor sent, and a later refresh repeats what failed', async () => {
  const store = expired();
  setOnline(false);
  await store.dispatch(getMe());
  expect((await store.dispatch(count.initiate())).isError).toBe(true);
  expect(backend.paths()).toEqual([]);

  setOnline(true);
  await store.dispatch(refresh());
  await Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk()));
  expect(count.select()(store.getState()).data).toBe(3);
});

test('after the refresh window nothing is sent, and the citizen is signed out', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const store = createTestStore({ user: { ...signedIn(-60), refreshTokenExpiresAt: Date.now() } });
  expect(await store.dispatch(send.initiate({}))).toHaveProperty('error');
  expect(backend.paths()).toEqual([]);
  expect(store.getState().user.auth).toBeUndefined();
});

test.each([
  ['a write', () => send.initiate({}), 30],
  ['a download', () => download.initiate(), 120],
])('%s that gets no response fails in time and is not repeated', async (_, request, seconds) => {
  jest.useFakeTimers();
  const settled = jest.fn();
  void Promise.resolve(createTestStore().dispatch(request() as never)).then(settled);
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2);
  expect(settled.mock.lastCall[0].error.status).toBe('TIMEOUT_ERROR');
  expect(backend.requests.map(({ signal }) => signal.aborted)).toEqual([true]);
});

test('form data is not labelled as JSON', async () => {
  backend.routes['/slow'] = { body: {} };
  await createTestStore().dispatch(send.initiate(new FormData()));
  expect(headerOf('/slow', 'content-type') ?? '').not.toContain('json');
});

test('a refresh that times out signs nobody out, and the next one works', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  backend.routes['/authorization/refresh'] = never;
  const store = expired();
  void store.dispatch(refresh());
  await jest.advanceTimersByTimeAsync(30_000);
  expect(store.getState().user).toMatchObject({ auth: { accessToken: 'access-token' }, isRefreshing: false });
  backend.routes['/authorization/refresh'] = renewed;
  await store.dispatch(refresh());
  expect(store.getState().user.auth?.accessToken).toBe('new');
});

test("a past session's refresh doesn't block the next session, and its write is not sent", async () => {
  let reply!: (reply: Reply) => void;
  backend.routes['/authorization/refresh'] = new Promise((resolve) => (reply = resolve));
  const store = expired();
  const write = store.dispatch(send.initiate({}));
  await new Promise(setImmediate);
  await store.dispatch(logout());

  const next = { ...signedIn(), auth: { accessToken: 'other' }, refreshTokenExpiresAt: Date.now() + 9000 };
  store.dispatch(userSlice.actions.login.fulfilled(next, '', undefined));
  backend.routes['/authorization/refresh'] = renewed;
  await store.dispatch(refresh());
  reply({ status: 401, body: {} });
  await write;
  await new Promise(setImmediate);
  expect(store.getState().user.auth?.accessToken).toBe('new');
  expect(backend.paths()).not.toContain('/slow');
});

test.each([[{ body: {} }], [{ body: null }], [{ status: 500, body: {} }]])(
  'a person response %j keeps the known person and the new tokens',
  async (reply) => {
    backend.routes['/v2/users/me'] = reply;
    const store = expired();
    await store.dispatch(refresh());
    expect(store.getState().user).toMatchObject({ auth: { accessToken: 'new' }, person: signedIn().person });
  },
);

test.each([
  [[null, { type: 'maintenance', to: 'soon' }], [{ id: '', type: 'maintenance', message: '' }]],
  [{}, undefined],
  [null, undefined],
])('the messages %j are cached as %j', async (body, cached) => {
  backend.routes['/tenant-config/messages'] = { body };
  const { data, isError } = await createTestStore().dispatch(
    messagesApi.endpoints.tenantMessages.initiate('1'),
  );
  expect([data, isError]).toEqual([cached, !cached]);
});
