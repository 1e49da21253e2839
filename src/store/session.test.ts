import CookieManager from '@preeternal/react-native-cookie-manager';

import config from '@/config';

import type { AccessToken, Person } from './person';
import { restoreState } from './restoreState';
import { getMe, refresh, refreshRejected } from './session';
import { Promises } from './signIn';
import { login, logout } from './slices/user';
import { saveState, setupStore, store as appStore } from './store';
import { fetchWebviewToken } from './webTokens';

const hour = 60 * 60 * 1000;
const anna: Person = { firstNames: ['Anna', 'Maria'], usedFirstName: '', age: 18, registration: { id: '1' } };

const signedIn = (accessToken = 'old') =>
  setupStore(
    restoreState({
      user: {
        oidc: { refreshToken: 'once', expiresAt: 1 },
        auth: { accessToken },
        person: anna,
        refreshTokenExpiresAt: Date.now() + hour,
        canUseAddress: 'allowed',
        address: { street: 'Kerkstraat' },
      },
      preferences: { jobPreferences: { jobDomainIds: ['zorg'] } },
      appointment: { currentStep: 3 },
      api: {
        queries: {
          'accounts(undefined)': {
            status: 'fulfilled',
            endpointName: 'accounts',
            fulfilledTimeStamp: Date.now(),
            data: ['Anna'],
          },
        },
      },
    }),
  );

type Answer = { status?: number; body: unknown };
let answers: Record<string, Answer | Promise<Answer>>;
let sent: string[];

beforeEach(() => {
  sent = [];
  answers = {
    'authorization/authorizationUrl': {
      body: {
        originalAuthUrl: 'https://id.example.org/?state=s1',
        resolvedAuthUrl: 'https://id.example.org/',
      },
    },
    'authorization/callback': { body: { tokenSet: { refreshToken: 'r' }, token: { accessToken: 'first' } } },
    'authorization/refresh': { body: { tokenSet: { refreshToken: 'next' }, token: { accessToken: 'new' } } },
    'v2/users/me': { body: anna },
  };
  globalThis.fetch = jest.fn(async (input: RequestInfo | URL) => {
    const call = String(input).replace(`${config.BFA_URL}/`, '').split('?')[0]!;
    sent.push(call);
    const { status = 200, body } = await answers[call]!;
    return new Response(JSON.stringify(body), { status });
  }) as typeof fetch;
});

afterAll(async () => {
  // The store notifies its subscribers a frame later, which starts the timer of the next write.
  await new Promise((resolve) => setTimeout(resolve, 50));
  saveState();
});

const tokenOf = (store: ReturnType<typeof signedIn>): AccessToken['accessToken'] | undefined =>
  store.getState().user.auth?.accessToken;

/** A response that the test resolves when it chooses. */
function later() {
  let give!: (answer: Answer) => void;
  const answer = new Promise<Answer>((resolve) => {
    give = resolve;
  });
  return { answer, give };
}

test('a citizen signs in through the browser', async () => {
  const store = setupStore();
  const signingIn = store.dispatch(login('itsme')).unwrap();
  while (!Promises.login) await Promise.resolve();
  Promises.login.resolve({ code: 'c', state: 's1' });
  expect(await signingIn).toMatchObject({ person: { usedFirstName: 'Anna', is18Plus: true } });
  expect(tokenOf(store)).toBe('first');
});

test.each([
  [
    'the address holds no state',
    { 'authorization/authorizationUrl': { body: { originalAuthUrl: 'https://a.b/' } } },
  ],
  [
    'no browser opens its page',
    {
      'authorization/authorizationUrl': {
        body: { originalAuthUrl: 'https://a.b/?state=s1', resolvedAuthUrl: 'unknown:page' },
      },
    },
  ],
  ['the backend refuses', { 'authorization/authorizationUrl': { status: 500, body: {} } }],
])('a sign-in fails quietly when %s, and leaves nothing personal behind', async (_, failure) => {
  Object.assign(answers, failure);
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const store = signedIn();
  expect(await store.dispatch(login('itsme')).unwrap()).toEqual({});
  complaint.mockRestore();
  expect(tokenOf(store)).toBeUndefined();
  expect(store.getState().api.queries).toEqual({});
});

test.each(['before', 'after'])('a second attempt that fails %s the first ends is ignored', async (moment) => {
  const store = setupStore();
  const signingIn = store.dispatch(login('itsme'));
  while (!Promises.login) await Promise.resolve();
  const { answer, give } = later();
  answers['authorization/authorizationUrl'] = answer;
  const failing = store.dispatch(login('itsme'));
  const fail = () => give({ status: 500, body: {} });
  if (moment === 'before') {
    fail();
    await failing;
  }
  Promises.login.resolve({ code: 'c', state: 's1' });
  await signingIn;
  fail();
  await new Promise(setImmediate);
  expect(tokenOf(store)).toBe('first');
});

test('two callers share one refresh, and the person is read with the new token', async () => {
  const store = signedIn();
  await Promise.all([store.dispatch(refresh()), store.dispatch(refresh()), store.dispatch(getMe())]);
  expect(sent).toEqual(['authorization/refresh', 'v2/users/me', 'v2/users/me']);
  expect(tokenOf(store)).toBe('new');
  expect(store.getState().user.isRefreshing).toBe(false);
});

test('a token that is refused while it is being renewed signs nobody out', async () => {
  const signingIn = appStore.dispatch(login('itsme'));
  while (!Promises.login) await Promise.resolve();
  Promises.login.resolve({ code: 'c', state: 's1' });
  await signingIn;

  const { answer, give } = later();
  answers['authorization/refresh'] = answer;
  answers['authorization/sso-token'] = { status: 401, body: { statusCode: 401 } };
  const refreshing = appStore.dispatch(refresh());
  const refused = fetchWebviewToken('first').catch(() => 'refused');
  await new Promise(setImmediate);
  give({ body: { tokenSet: { refreshToken: 'next' }, token: { accessToken: 'new' } } });
  await refreshing;
  expect([await refused, tokenOf(appStore)]).toEqual(['refused', 'new']);

  await fetchWebviewToken('new').catch(() => undefined);
  expect(tokenOf(appStore)).toBeUndefined();
});

test.each([
  [500, 'Response with status 500'],
  [200, 'Unreadable response'],
])('the error of a response with status %d does not quote its body', async (status, message) => {
  answers['authorization/sso-token'] = { status, body: { rrn: '85073003328' } };
  await expect(fetchWebviewToken('first')).rejects.toThrow(new Error(message));
});

test.each([
  ['token', 'authorization/refresh', refresh, { tokenSet: {}, token: { accessToken: 'ghost' } }],
  ['person', 'v2/users/me', getMe, anna],
])('a %s that arrives after signing out is dropped', async (_, call, request, body) => {
  const store = signedIn();
  const { answer, give } = later();
  answers[call] = answer;
  const requesting = store.dispatch(request());
  while (!sent.includes(call)) await Promise.resolve();
  await store.dispatch(logout());
  give({ body });
  await requesting;
  expect(store.getState().user).toEqual({
    address: { street: 'Kerkstraat' },
    canUseAddress: 'allowed',
    isRefreshing: false,
  });
});

test.each([
  ['signs out', logout.fulfilled(undefined, '')],
  ['is signed out', refreshRejected(new Error(), '')],
  ['is followed by another', login.fulfilled({ auth: { accessToken: 'new' } }, '', undefined)],
])("when a citizen %s, the web pages' cookies go", (_, end) => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const clearing = jest.mocked(CookieManager.clearAllStores).mockClear();
  signedIn().dispatch(end);
  expect(clearing).toHaveBeenCalledTimes(1);
});

test("a failed refresh signs out, keeps the device's state, and leaks no token", async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const store = signedIn();
  answers['authorization/refresh'] = { status: 401, body: { statusCode: 401, message: 'Spent: once' } };
  await store.dispatch(refresh());
  expect(complaint.mock.lastCall).toEqual([expect.stringMatching(/refresh\.rejected Error$/)]);
  complaint.mockRestore();
  const { user, preferences, appointment } = store.getState();
  expect(user.auth).toBeUndefined();
  expect(preferences.jobPreferences).toEqual({ jobDomainIds: ['zorg'] });
  expect(appointment.currentStep).toBe(1);
});

const lost = new Error('The network connection was lost');
const brokenOff = new ReadableStream({ start: (body) => body.error(lost) });

test.each([
  ['gets no answer', () => Promise.reject(lost)],
  ['gets half an answer', async () => new Response(brokenOff)],
  ['finds the backend away', async () => new Response('Service unavailable', { status: 503 })],
  ['finds the backend busy', async () => new Response('Too many requests', { status: 429 })],
])('a refresh that %s signs nobody out, and is tried again', async (_, answer) => {
  const store = signedIn();
  jest.mocked(fetch).mockImplementationOnce(answer);
  await store.dispatch(refresh());
  expect(tokenOf(store)).toBe('old');
  await store.dispatch(refresh());
  expect(tokenOf(store)).toBe('new');
});
