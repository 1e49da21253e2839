import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import { cultureConnectApi, login, type RootState } from '@/store';
import { getMe } from '@/store/session';
import { createTestStore, fakeBackend, type Reply, signedIn } from '@/testing';

import { inboxApi } from './api';
import { eboxApi } from './eboxApi';

const { getInbox, getInboxCount, markNotificationAsRead } = inboxApi.endpoints;
const { eboxList, markAsPaid, revokeConsent } = eboxApi.endpoints;
const { hasConnection, exchangeToken, deleteToken } = cultureConnectApi.endpoints;

const confirmed: Reply = { status: 200, body: {} };
const refused: Reply = { status: 500, body: {} };
const again = { forceRefetch: true };
const paidOn = '2026-03-02T08:00:00Z';

const message = (id: string, isRead: boolean) => ({ id, title: id, date: '2026-03-01T08:00:00Z', isRead });
const invoice = (id: string, dateMarkedAsPaid?: string) => ({
  id,
  receivedAt: '2026-03-01T08:00:00Z',
  paymentInfo: { paymentStatus: { markedAsPaid: !!dateMarkedAsPaid, dateMarkedAsPaid } },
});

/** A promise that the test settles. */
function later<Value>() {
  let resolve!: (value: Value) => void;
  return { promise: new Promise<Value>((done) => (resolve = done)), resolve };
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

type Step = ThunkAction<PromiseLike<unknown>, RootState, unknown, UnknownAction>;

const person = (eboxActive: boolean) => ({ ...signedIn().person!, eboxActive });
const markRead = (notificationId: string) => markNotificationAsRead.initiate({ notificationId });
const pay = (id: string, isPaid: boolean) => markAsPaid.initiate({ id, url: '/x', markAsPaid: isPaid });

const readMessages = (state: RootState) =>
  getInbox
    .select()(state)
    .data?.filter(({ isRead }) => isRead)
    .map(({ id }) => id);
const paidInvoices = (state: RootState) =>
  eboxList
    .select()(state)
    .data?.items.filter(({ paymentInfo }) => paymentInfo?.paymentStatus?.markedAsPaid)
    .map(({ id }) => id);

type Change = {
  name: string;
  change: () => Step;
  write: string;
  refresh: () => Step;
  read: string;
  body: (isDone: boolean) => unknown;
  select: (state: RootState) => unknown;
  values: [before: unknown, after: unknown];
};

/** Each change, with the read that returns it. */
const changes: Change[] = [
  {
    name: 'a read mark',
    change: () => markRead('a'),
    write: '/notifications/a/read',
    refresh: () => getInbox.initiate(undefined, again),
    read: '/notifications',
    body: (isDone) => [message('new', false), message('a', isDone)],
    select: readMessages,
    values: [[], ['a']],
  },
  {
    name: 'a payment mark',
    change: () => pay('a', true),
    write: '/ebox/payment-status',
    refresh: () => eboxList.initiate(undefined, again),
    read: '/ebox',
    body: (isDone) => ({ items: [invoice('new'), invoice('a', isDone ? paidOn : undefined)] }),
    select: paidInvoices,
    values: [[], ['a']],
  },
  {
    name: 'an unlinked eBox',
    change: () => revokeConsent.initiate(),
    write: '/ebox/revoke',
    refresh: getMe,
    read: '/v2/users/me',
    body: (isDone) => person(!isDone),
    select: ({ user }) => user.person?.eboxActive,
    values: [true, false],
  },
  {
    name: 'an unlinked library',
    change: () => deleteToken.initiate(),
    write: '/culture-connect/token',
    refresh: () => hasConnection.initiate(undefined, again),
    read: '/culture-connect/has-connection',
    body: (isDone) => ({ hasConnection: !isDone }),
    select: (state) => hasConnection.select()(state).data?.hasConnection,
    values: [true, false],
  },
];

test.each(changes.flatMap((change) => [confirmed, refused].map((reply) => ({ ...change, reply }))))(
  '$name shows during a refresh, and then what the backend says ($reply.status)',
  async ({ change, write, refresh, read, body, select, values: [before, after], reply }) => {
    const answer = later<Reply>();
    const { routes } = fakeBackend({ [read]: { body: body(false) }, [write]: answer.promise });
    const store = createTestStore({ user: { ...signedIn(), person: person(true) } });
    const shown = () => select(store.getState());
    await store.dispatch(refresh());
    expect(shown()).toEqual(before);

    const early = later<Reply>();
    routes[read] = early.promise;
    const refreshed = store.dispatch(refresh());
    await settle();
    const changed = store.dispatch(change());
    early.resolve({ body: body(false) });
    await settle();
    expect(shown()).toEqual(after);

    const isDone = reply === confirmed;
    routes[read] = { body: body(isDone) };
    answer.resolve(reply);
    await Promise.all([changed, refreshed]);
    expect(shown()).toEqual(isDone ? after : before);
  },
);

test('a response from before a change that was confirmed meanwhile is asked for again', async () => {
  const early = later<Reply>();
  const { routes } = fakeBackend({
    '/notifications': { body: [message('a', false)] },
    '/notifications/a/read': confirmed,
  });
  const store = createTestStore({ user: signedIn() });
  await store.dispatch(getInbox.initiate());
  routes['/notifications'] = early.promise;
  const refreshed = store.dispatch(getInbox.initiate(undefined, again));
  await settle();
  await store.dispatch(markRead('a'));
  routes['/notifications'] = { body: [message('a', true)] };
  early.resolve({ body: [message('a', false)] });
  await refreshed;
  expect(readMessages(store.getState())).toEqual(['a']);
});

test('a lookup from before the library was linked is asked for again', async () => {
  const early = later<Reply>();
  const { routes } = fakeBackend({
    '/culture-connect/has-connection': early.promise,
    '/culture-connect/exchange': confirmed,
  });
  const store = createTestStore({ user: signedIn() });
  const lookup = store.dispatch(hasConnection.initiate());
  await settle();
  const pair = { oauthSecret: 's', oauthToken: 't', oauthVerifier: 'v' };
  await store.dispatch(exchangeToken.initiate(pair));
  routes['/culture-connect/has-connection'] = { body: { hasConnection: true } };
  early.resolve({ body: { hasConnection: false } });
  expect((await lookup).data).toEqual({ hasConnection: true });
});

type Overlap = { name: string; steps: Step[]; replies: [step: number, reply: Reply][]; expected: object };

test.each<Overlap>([
  {
    name: 'of two read marks the first is refused',
    steps: [markRead('a'), markRead('b')],
    replies: [
      [1, confirmed],
      [0, refused],
    ],
    expected: { read: ['b'], count: 1, paid: ['b'] },
  },
  {
    name: 'a mark and its opposite are both refused',
    steps: [pay('a', true), pay('a', false)],
    replies: [
      [0, refused],
      [1, refused],
    ],
    expected: { read: [], count: 2, paid: ['b'] },
  },
  {
    name: 'a mark is refused after the eBox was unlinked',
    steps: [pay('a', true), revokeConsent.initiate()],
    replies: [
      [1, confirmed],
      [0, refused],
    ],
    expected: { read: [], count: 2, paid: [] },
  },
])('$name', async ({ steps, replies, expected }) => {
  const answers = steps.map(() => later<Reply>());
  const waiting = [...answers];
  const write = () => waiting.shift()!.promise;
  fakeBackend({
    '/notifications': { body: [message('a', false), message('b', false)] },
    '/notifications/count': { body: { count: 2 } },
    '/ebox': { body: { items: [invoice('a'), invoice('b', paidOn)] } },
    '/notifications/a/read': write,
    '/notifications/b/read': write,
    '/ebox/payment-status': write,
    '/ebox/revoke': write,
  });
  const store = createTestStore({ user: signedIn() });
  const reads: Step[] = [getInbox.initiate(), getInboxCount.initiate(), eboxList.initiate()];
  for (const read of reads) await store.dispatch(read);

  const changed = steps.map((step) => store.dispatch(step));
  await settle();
  for (const [step, reply] of replies) {
    answers[step]!.resolve(reply);
    await changed[step];
  }
  const state = store.getState();
  expect({
    read: readMessages(state),
    count: getInboxCount.select()(state).data?.count,
    paid: paidInvoices(state),
  }).toEqual(expected);
});

test('a refused read mark leaves the inbox working when the count has never loaded', async () => {
  const answer = later<Reply>();
  fakeBackend({
    '/notifications': { body: [message('a', false), message('b', false)] },
    '/notifications/count': refused,
    '/notifications/a/read': answer.promise,
    '/notifications/b/read': confirmed,
  });
  const { dispatch } = createTestStore({ user: signedIn() });
  await dispatch(getInbox.initiate());
  await dispatch(getInboxCount.initiate());
  const marked = dispatch(markRead('a'));
  await dispatch(markRead('b'));
  answer.resolve(refused);
  await marked;
  expect((await dispatch(getInbox.initiate(undefined, again))).isSuccess).toBe(true);
});

test("a change under way doesn't touch the next citizen's data, nor delay it", async () => {
  const answer = later<Reply>();
  const { routes } = fakeBackend({
    '/ebox/revoke': answer.promise,
    '/ebox': { body: { items: [invoice('a')] } },
  });
  const store = createTestStore({ user: { ...signedIn(), person: person(true) } });
  await store.dispatch(eboxList.initiate());
  void store.dispatch(revokeConsent.initiate());
  await settle();

  store.dispatch(login.fulfilled({ ...signedIn(), person: person(false) }, '', undefined));
  routes['/ebox'] = { body: { items: [invoice('b', paidOn)] } };
  await store.dispatch(eboxList.initiate());
  answer.resolve(refused);
  await settle();
  expect(paidInvoices(store.getState())).toEqual(['b']);
  expect(store.getState().user.person?.eboxActive).toBe(false);
});
