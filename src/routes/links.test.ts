import { findFocusedRoute } from '@react-navigation/native';

import config from '@/config';

import { internalPath } from './internalPath';
import { startingState } from './openLink';
import { type LinkDependencies, pathOf, resolveDeepLink } from './resolveLink';
import { InboxTabs } from './routes';
import { isWebAppUrl, ownsSsoName } from './webApplication';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'new' }));

const web = config.WEB_URL;
const order = `${web}/app/themas/u-en-uw-gezin/dienstencheques/bestellen?token={token}`;
const event = { url: 'https://galdrum.example.org', ssoName: 'galdrum' };

const dependencies: LinkDependencies = {
  follow: async (href) => href.replace('/api/', '/'),
  lookUpCode: async (code) =>
    code === 'known' ? { module: 'aanvragen', product: 'P1', nisCode: '49001' } : undefined,
  getInternalPath: (path, params) => internalPath(path, params, async () => ({ education: 'T05' })),
  activateEvent: (isNocturne) => ({ ...event, url: isNocturne ? `${event.url}/nocturne` : event.url }),
  pageInView: () => undefined,
};

const opened = async (link: string, changes: Partial<LinkDependencies> = {}) => {
  const destination = await resolveDeepLink(link, { ...dependencies, ...changes });
  const { name, params } = findFocusedRoute(startingState(destination!)!)!;
  return [name, { ...params }];
};

test.each([
  ['mijncivalto://home', 'main-overview', {}],
  ['MijnCivalto://brievenbus/ebox', 'inbox-overview', { activeTab: InboxTabs.eBox }],
  ['cvtapp://brievenbus/berichten?id=1', 'inbox-overview', { activeTab: InboxTabs.notifications, id: '1' }],
  ['mijncivalto://wallet/kaarten', 'wallet-overview', {}],
  ['mijncivalto://recycling', 'recycling-overview', {}],
  ['mijncivalto://recycling-overview/2026-01-05', 'recycling-overview', { overviewDate: '2026-01-05' }],
  ['mijncivalto://library/redirect?oauth_token=t', 'library-not-connected', { oauth_token: 't' }],
  ['mijncivalto://profiel/notificaties?backToTab=inbox', 'profile-notifications', { backToTab: 'inbox' }],
  ['mijncivalto://profiel/gegevens?firstName=An', 'contact-sharing', { firstName: 'An' }],
  ['mijncivalto://webview?url=a&url=b&title', 'webview', { url: 'a', title: '' }],
  ['mijncivalto://themas/100%', 'unsupported-path', {}],
  ['mijncivalto://nergens/heen', 'unsupported-path', {}],

  [web, 'main-overview', {}],
  [`${web}/onbekend`, 'main-overview', {}],
  [`${web}/aanvragen?id=ab==`, 'webview', { url: `${web}/app/fyler/ab` }],
  [
    `${web}/aanvragen?productId=P1&nisCode=1`,
    'new-request',
    { productId: 'P1', nisCode: '1', requestId: 'new' },
  ],
  [`${web}/attesten?productId=P1`, 'attest-overview', { productId: 'P1', requestId: 'new' }],
  [`${web}/brievenbus?id=1&type=fyler`, 'inbox-overview', { activeTab: 0, fylerId: '1', requestId: 'new' }],
  [`${web}/documenten?id=1`, 'inbox-overview', { activeTab: 1, id: '1', requestId: 'new' }],
  [`${web}/verkiezingen`, 'webview', { url: `${web}/app/verkiezingen` }],
  [`${web}/themas/onderwijs`, 'lumex-theme-detail', { lumexCode: 'T05' }],
  [`${web}/uw-gegevens/mobiliteit`, 'lumex-theme-overview', {}],
  [`${web}/api/aanvragen`, 'open-files-overview', {}],
  [`${web}/open/known`, 'new-request', { productId: 'P1', nisCode: '49001', requestId: 'new' }],
  [`${web}/open/unknown`, 'unsupported-path', {}],
  [`${web}/galdrum`, 'webview-embed-sdk', event],
  [`${web}/galdrum?nocturne=true`, 'webview-embed-sdk', { ...event, url: `${event.url}/nocturne` }],
  [
    `${web}/dienstencheques/betaling?id=7`,
    'webview-embed-sdk',
    { url: `${order}&id=7`, ssoName: 'cvt-webview' },
  ],
])('%s opens %s', async (link, name, params) => {
  expect(await opened(link)).toEqual([name, params]);
});

test("a link to a theme times out waiting for the theme's code", async () => {
  jest.useFakeTimers();
  const path = internalPath('themas/onderwijs', {}, () => new Promise(() => {}));
  jest.advanceTimersByTime(10_000);
  expect(await path).toBe('themas');
  jest.useRealTimers();
});

test("a payment's return link replaces the open order screen", async () => {
  const inView = {
    name: 'webview-embed-sdk',
    params: { url: order, ssoName: 'cvt-webview', backLabel: 'Wallet' },
  };
  expect(
    await resolveDeepLink(`${web}/dienstencheques/betaling?id=7`, {
      ...dependencies,
      pageInView: () => inView,
    }),
  ).toEqual({
    page: 'webview-embed-sdk',
    params: { ...inView.params, url: `${order}&id=7` },
    isReplacement: true,
  });
});

test('a sign-in callback opens nothing', async () => {
  for (const link of [
    '',
    'mijncivalto://auth/callback?code=1&state=2',
    `${web}/login/callback?code=1&state=2`,
  ]) {
    expect(await resolveDeepLink(link, dependencies)).toBeUndefined();
  }
});

test('the screen for unknown links gets the requested path', () => {
  for (const path of ['nergens?id=1', '/nergens?id=1']) {
    expect(findFocusedRoute(startingState({ path })!)!.path).toBe('/nergens?id=1');
  }
});

test('only links of the app and of the web application have a path', () => {
  expect(pathOf(`${web}/aanvragen?id=1`)).toBe('aanvragen?id=1');
  expect(pathOf('https://www.example.org/aanvragen')).toBeUndefined();
});

test.each([
  [web, true],
  [`${web}?token={token}`, true],
  [`${web}/app`, true],
  [`${web}site/app`, false],
  ['https://mijn.example.org.evil.example/web/app', false],
  ['https://mijn.example.org@evil.example/web/app', false],
  ['not a URL', false],
])('%s is inside the web application: %s', (href, isInside) => {
  expect(isWebAppUrl(href)).toBe(isInside);
});

test('a single-sign-on token goes only to pages that belong to its name', () => {
  const others = [{ url: `${event.url}/start`, client: event.ssoName }];
  expect(ownsSsoName(`${web}/app?token={token}`, 'cvt-webview')).toBe(true);
  expect(ownsSsoName(`${event.url}/kaart?token={token}`, event.ssoName, others)).toBe(true);
  expect(ownsSsoName('https://evil.example/?token={token}', 'cvt-webview', others)).toBe(false);
  expect(ownsSsoName(`${event.url}/kaart`, 'cvt-webview', others)).toBe(false);
  expect(ownsSsoName(event.url.replace('//', '//{token}@'), event.ssoName, others)).toBe(false);
  expect(ownsSsoName('not a URL', event.ssoName, [{ url: '', client: event.ssoName }])).toBe(false);
});
