/*
 * Exercises the embed code at its edges: the message bridge, the decisions on page links, the
 * notifications that a page schedules and lists, and the hooks for consent and single sign-on.
 * Plain functions get tables of input and expected output. The hooks run against a test store,
 * with the notification and confirm modules mocked. One page on one origin is the shared fixture.
 */
import { act, waitFor } from '@testing-library/react-native';

import config from '@/config';
import { notificationPermission, requestNotificationPermission } from '@/platform/notifications';
import { confirm } from '@/shared/confirm';
import { logout, webviewsApi } from '@/store';
import { fakeBackend, renderHookWithStore, signedIn } from '@/testing';

import { createBridge } from './bridge';
import { decideEmbedNavigation } from './embedLinks';
import { listingOf, toNotification } from './embedNotifications';
import type { CvtEmbedMessage } from './protocol/messages';
import { useNotificationConsent } from './useNotificationConsent';
import { useOwnedSsoName, useWebviewSso } from './useWebviewSso';

jest.mock('@/platform/notifications');
jest.mock('@/shared/confirm');

const origin = 'https://service.example';
const embed = { url: `${origin}/a/start`, ssoName: 'service' };

test('messages are exchanged only with the origin where the first load ends', () => {
  const { sender, receiver, viewProps } = createBridge();
  const heard: unknown[] = [];
  // Keeps the last injected script, which is run further down instead of being compared as text.
  let script = '';
  viewProps.ref({ injectJavaScript: (text) => (script = text) });
  receiver.addEventListener('message', ({ data }) => heard.push(data.messageId));
  // The source defaults to the page's own; message 4 overrides it to look like one of the host's
  // messages.
  const post = (messageId: number, origin: string, source = 'civalto-embed-client') =>
    viewProps.onMessage({ data: JSON.stringify({ messageId, source }), origin, isFirstLoad: messageId < 3 });

  // No load has ended yet, so messages 1 and 2 wait in the bridge. When the first load settles the
  // origin, 1 is dropped and 2 is delivered.
  post(1, 'https://login.example');
  post(2, origin);
  viewProps.onLoadEnd(embed.url);
  // A second load end must not move the origin: 3 comes from the new site and is dropped, while 5
  // from the first origin still arrives.
  viewProps.onLoadEnd('https://other.example/');
  post(3, 'https://other.example');
  post(4, origin, 'civalto-embed-host-webview');
  post(5, origin);
  expect(heard).toEqual([2, 5]);

  // The bridge's sender doesn't use the target origin `*`; it writes its own origin check into the
  // script.
  sender.postMessage({ action: 'done' } as CvtEmbedMessage, '*');
  const postMessage = jest.fn();
  // Runs the script as two sites would, with `location` and `window` passed in as parameters. Only
  // the run on the embed's origin may post.
  const runIn = new Function('location', 'window', script);
  for (const shown of ['https://other.example', origin]) runIn({ origin: shown }, { postMessage });
  expect(postMessage.mock.calls).toEqual([[{ action: 'done' }]]);
});

// `next` resolves against `/a/start` to `/a/next`, while `//other.example` keeps the scheme but
// changes the host and is refused. In the `cvt` row the page's own `backLabel` wins over the
// app's, and the number 2 becomes text.
test.each([
  [{ type: 'embed', url: 'next' }, { params: { url: `${origin}/a/next`, ssoName: 'service' } }],
  [{ type: 'embed', url: '//other.example' }, { kind: 'refuse' }],
  [{ type: 'external', url: `${config.WEB_URL}/x?a=1` }, { url: `${config.WEB_URL}/x?a=1&token={token}` }],
  [{ type: 'external', url: 'https://other.example/' }, { url: 'https://other.example/' }],
  [
    { type: 'cvt', route: 'themas', params: { backLabel: 'Eigen', page: 2 } },
    { url: 'mijncivalto://themas?backLabel=Eigen&backToTab=wallet&page=2' },
  ],
])('the navigation %j gives %j', (payload, decision) =>
  expect(decideEmbedNavigation(payload, embed, { backLabel: 'Terug', backToTab: 'wallet' })).toMatchObject(
    decision,
  ),
);

// Without an action, `data.url` is used: `b` resolves to `/a/b` and is encoded into the link. A
// given action wins over it, so the last row, whose action type isn't handled, opens nothing. The
// priority `max` falls back to `default`.
test.each([
  [
    { content: { priority: 'high', data: { url: 'b' } } },
    'high',
    'mijncivalto://embed?url=https%3A%2F%2Fservice.example%2Fa%2Fb&ssoName=service',
  ],
  [
    { content: { priority: 'max' }, action: { type: 'hostRoute', route: 'wallet' } },
    'default',
    'mijncivalto://wallet',
  ],
  [{ content: { title: 'Uw bank', data: { url: 'b' } }, action: { type: 'other' } }, 'default', undefined],
])('the notification %j has the priority %s and opens %s', (request, priority, url) =>
  expect(toNotification(request, embed).content).toMatchObject({
    title: config.name,
    priority,
    data: { url },
  }),
);

test('a page lists only its own notifications, as it requested them', () => {
  const trigger = { date: '2030-07-01T10:00:00Z' };
  const action = { type: 'hostRoute', route: 'wallet' };
  const request = { content: { body: 'Tot zo' }, action, trigger };
  const scheduled = ['own', 'other'].map((clientId) => {
    // Without an origin, as earlier versions stored it.
    const { content, date } = toNotification(request, embed, { clientId });
    return { id: clientId, content, date: date! };
  });
  // The `url` here is the link that a tap opens. The stored fields that begin with `__` must not
  // show up in `data`; two of them come back as `action` and `trigger`.
  const data = { type: 'embed', client: 'own', url: 'mijncivalto://wallet' };
  expect(listingOf(scheduled, { clientId: 'own', origin })).toEqual([
    {
      identifier: 'own',
      content: { title: config.name, subtitle: '', body: 'Tot zo', data },
      action,
      trigger,
    },
  ]);
});

// When the phone has already granted permission, the app asks. When it hasn't, the phone asks if
// it still can, and otherwise nobody does.
test.each([
  { granted: true, canAskAgain: true, answer: true, asks: 'app' },
  { granted: true, canAskAgain: true, answer: false, asks: 'app' },
  { granted: false, canAskAgain: true, answer: false, asks: 'phone' },
  { granted: false, canAskAgain: false, answer: false, asks: undefined },
])('consent is asked at most once: %j', async ({ answer, asks, ...phone }) => {
  const asked: string[] = [];
  const state = { ...phone, status: 'undetermined' } as const;
  jest.mocked(notificationPermission).mockResolvedValue(state);
  jest.mocked(confirm).mockImplementation(async () => (asked.push('app'), answer));
  // Resolves to the unchanged state, so in the row where the phone asks, the permission stays
  // refused.
  jest.mocked(requestNotificationPermission).mockImplementation(async () => (asked.push('phone'), state));
  const { ensureConsent, describePermissions } = renderHookWithStore(() => useNotificationConsent('a')).result
    .current;

  // The second call must repeat the first answer without asking again, which the length of `asked`
  // shows.
  await act(async () => expect([await ensureConsent(), await ensureConsent()]).toEqual([answer, answer]));
  expect(asked).toEqual(asks ? [asks] : []);
  expect(await describePermissions()).toMatchObject({ granted: answer, consent: answer, canAskAgain: false });
});

// The last address has the host `service.example` as written, but `other.example` once its `%2F`
// is decoded, and must not count as owned.
test.each([
  [`${origin}/x`, 'service', true],
  [encodeURIComponent(`${origin}/x`), 'service', true],
  [config.GALDRUM_URL, config.GALDRUM_CLIENT, true],
  [`${origin}/x`, 'cvt-webview', false],
  ['https://other.example%2F@service.example/', 'service', false],
])('%s belongs to %s: %s', async (url, name, isOwned) => {
  const { result, store } = renderHookWithStore(() => useOwnedSsoName(url, name));
  const items = [{ label: 'Dienst', url: embed.url, sdk: { ssoName: 'service' } }];
  const listed = webviewsApi.util.upsertQueryData('getWebviews', { lumexThemeCode: 'T' }, { items } as never);
  await act(() => store.dispatch(listed));
  await waitFor(() => expect(result.current).toBe(isOwned ? name : undefined));
});

test('only the first placeholder gets the token, and only while signed in', async () => {
  fakeBackend({ '/authorization/sso-token': { body: { token: 'secret' } } });
  const { result, store } = renderHookWithStore(
    () => useWebviewSso(`${origin}/?a={token}&b={token}`, 'service'),
    {
      user: signedIn(),
    },
  );
  await waitFor(() => expect(result.current.url).toBe(`${origin}/?a=secret&b={token}`));
  // Logging out must also withdraw an address that already holds a token: it becomes empty and
  // reports that it needs a login.
  await act(() => store.dispatch(logout()));
  expect(result.current).toMatchObject({ url: '', urlNeedsLogin: true });
});
