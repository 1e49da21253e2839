import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';
import { extractText } from 'unpdf';

import { page as html } from '../local-backend/routing.ts';
import { samplePdf } from '../local-backend/samples/pdf.ts';
import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { button, openLink, untilOpen } from './helpers.ts';

const web = (page: Page, path: string) => new URL(`/web${path}`, page.url()).href;
const frame = (page: Page) => page.locator('iframe').filter({ visible: true }).contentFrame();
const tapInPage = (page: Page, text: string) => frame(page).getByText(text, { exact: true }).tap();
const alert = (page: Page) => page.getByText('Tijdelijk probleem').filter({ visible: true });
const walletFiles = (page: Page) => page.evaluate(() => window.phone.listFiles('/phone/documents/wallet'));
const tokenRequests = () => requests('POST /authorization/sso-token').map(({ body }) => body.ssoName);

async function openDataPage() {
  const page = await startApp({ citizen: 'anna' });
  await openLink(page, 'webview', { url: web(page, '/api/app/uw-gezin') });
  await frame(page).getByText('U bent aangemeld als Anna').waitFor();
  await page.getByTestId('webview.loader').waitFor({ state: 'detached' });
  return page;
}

test('Anna reads a page signed in, follows its links and fills in a form', async () => {
  expectErrors(/Opened CVT web error page/);
  const page = await openDataPage();
  assert.equal(await frame(page).getByRole('banner').count(), 0);

  await tapInPage(page, 'Gegevens verbeteren');
  await frame(page).getByRole('textbox').fill('Mijn huisnummer klopt niet');
  await tapInPage(page, 'Aanvraag versturen');
  await tapInPage(page, 'Sluiten');
  await untilOpen(page, 'webview');
  assert.deepEqual(requests('POST /web/api/forms/embed')[0]?.body.embedState, { page: '/web/app/uw-gezin' });

  await tapInPage(page, 'Veelgestelde vragen');
  await button(page, /Uw gezin/).waitFor();
  await tapInPage(page, '7368');
  await tapInPage(page, 'de website');
  await page.waitForFunction(() => window.phone.opened.length === 2);
  const [call, site] = await page.evaluate(() => window.phone.opened);
  assert.equal(call, 'tel:7368');
  assert.match(site!, /\/web\/instellingen\?token=ey/);

  await tapInPage(page, 'een volmacht');
  await alert(page).waitFor();
  await expectAccessible(page);
});

test('on an iPhone, the payment that a form leads to is in view', async () => {
  const page = await openDataPage();
  await tapInPage(page, 'Gegevens verbeteren');
  await frame(page).getByRole('textbox').fill('Twee attesten');
  const form = frame(page).locator('body');
  await form.evaluate(() => location.assign('https://app.betalen.example.org/'));
  await untilOpen(page, 'webview');
  await page.getByTestId('webview.loader').filter({ visible: true }).waitFor({ state: 'detached' });
});

test('a certificate is read, shared and saved as it was served, and deleted again', async () => {
  expectErrors(/503/, /The response is not a PDF/);
  const page = await openDataPage();
  await tapInPage(page, 'Attest downloaden');
  await page.getByText(/Afgeleverd aan Anna/).waitFor({ state: 'attached' });
  await page.locator('canvas').last().scrollIntoViewIfNeeded();
  await page.getByText('Pagina 3 van 3').waitFor({ state: 'attached' });

  // When the web application's session has expired, it answers with a page.
  for (const failure of [503, 'nonsense'] as const) {
    settings({ fail: { 'GET /web/certificate/download': failure } });
    for (const name of ['Delen', 'Document bewaren in wallet']) {
      const logged = page.waitForEvent('console', (message) => message.text().includes('PDF ERROR'));
      await button(page, name).tap();
      await logged;
    }
  }
  await page.getByText('Er liep iets mis').first().waitFor();
  assert.deepEqual([await walletFiles(page), await page.evaluate(() => window.phone.shared)], [[], []]);

  settings({ fail: { 'GET /web/certificate/download': false } });
  await button(page, 'Delen').tap();
  await page.waitForFunction(() => window.phone.shared.length === 1);
  await button(page, 'Document bewaren in wallet').tap();
  await button(page, 'Toon document in wallet').waitFor();
  const path = '/phone/documents/wallet/certificates/Attest Uw gezin.pdf';
  const saved = await page.evaluate((path) => window.phone.readFile(path), path);
  assert.deepEqual(await page.evaluate(() => window.phone.shared[0]?.files?.[0]?.bytes), saved);
  assert.match((await extractText(saved!, { mergePages: true })).text, /Afgeleverd aan Anna/);

  const params = { url: path, title: 'Attest', walletDir: 'certificates', viewedFromWalletOverview: true };
  await page.evaluate((params) => window.appNavigation.navigate('wallet-pdf-viewer', params), params);
  await button(page, /^Document verwijderen/).tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Bevestigen' }).click();
  await page.getByText('Uw document is verwijderd').first().waitFor();
  assert.deepEqual(await walletFiles(page), []);
});

test('a file that the page fetches itself opens in the viewer, and a double press saves it once', async () => {
  const page = await openDataPage();
  await tapInPage(page, 'Uittreksel downloaden');
  await page.getByRole('heading', { name: 'Uittreksel.pdf' }).waitFor();

  const url = `data:application/pdf;base64,${(await samplePdf('Brief')).toString('base64')}`;
  const params = { url, title: 'Brief', walletDir: 'documents' };
  await page.evaluate((params) => window.appNavigation.navigate('pdf', params), params);
  await page.getByText(/Pagina 1 van 3\s+Brief/).waitFor({ state: 'attached' });
  await button(page, 'Document bewaren in wallet').evaluate(async (save: HTMLElement) => {
    save.click();
    await Promise.resolve();
    save.click();
  });
  await button(page, 'Toon document in wallet').tap();
  await untilOpen(page, 'wallet-overview');
  assert.equal((await walletFiles(page)).length, 1);
  assert.equal(new URL(page.url()).search, '');
});

test('a page that is a PDF or an eBox document opens as one, and going back skips the page', async () => {
  const page = await startApp({ citizen: 'anna' });
  for (const path of ['', '/api']) {
    await openLink(page, 'webview', { url: web(page, `${path}/certificate/download?name=Woonst`) });
    await page.getByText(/Afgeleverd aan Anna/).waitFor({ state: 'attached' });
    await button(page, /^Klaar/).tap();
    await untilOpen(page, 'main-overview');

    await openLink(page, 'webview', { url: web(page, `${path}/brievenbus/documenten?id=opvang`) });
    await page.getByRole('heading', { name: 'Factuur buitenschoolse opvang' }).waitFor();
    await button(page, /^Terug/).tap();
    await untilOpen(page, 'main-overview');
  }
});

test('what cannot be loaded shows the connection alert', async () => {
  expectErrors(/500/, /WebView Error \(500\) loading webpage (?!.*token)/, /Could not load a PDF/);
  const page = await startApp({ citizen: 'anna', fail: { 'GET /web/app/kapot': 500 } });
  const routes = [
    ['webview', { url: web(page, '/app/kapot') }],
    ['webview', { url: 'javascript:alert(1)' }],
    ['webview', { url: '' }],
    ['webview-embed-sdk', { url: 'javascript%3Aalert(1)' }],
    ['webview-service-request', { serviceRequest: {} }],
    ['webview-service-request', {}],
    ['pdf', {}],
    ['pdf', { url: web(page, '/app/kapot'), title: 'Brief' }],
    ['pdf', { url: web(page, '/app/geen-pdf'), title: 'Brief' }],
  ] as const;
  for (const route of routes) {
    await page.evaluate(([name, params]) => window.appNavigation.navigate(name, params), route);
    await alert(page).waitFor();
    await page.evaluate(() => window.appNavigation.goBack());
    await untilOpen(page, 'main-overview');
  }
});

test('an embedded service gets data, schedules with consent, navigates and blocks leaving', async () => {
  const page = await startApp({ citizen: 'anna', tenant: 'lindemeer' });
  await page.evaluate(() => window.phone.setPermission('notification', 'granted'));
  const ssoName = 'lindemeer-stadspas';
  await openLink(page, 'embed', { url: web(page, '/diensten/stadspas?token={token}'), ssoName });
  await frame(page)
    .getByText(/aangemeld als Anna.*Een dienst van .*Lindemeer/)
    .waitFor();
  await page.getByRole('heading', { name: 'Stadspas' }).waitFor();

  await tapInPage(page, 'Herinner mij morgen');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Sta toe' }).click();
  await tapInPage(page, 'Herinnering annuleren');
  await tapInPage(page, 'Herinner mij morgen');
  await frame(page).getByText('U krijgt morgen een herinnering').waitFor();
  const { alerts, notifications } = await page.evaluate(() => ({
    alerts: window.phone.alerts,
    notifications: window.phone.notifications,
  }));
  assert.deepEqual([alerts.length, notifications.length], [1, 1]);

  await frame(page)
    .locator('body')
    .evaluate(() => {
      for (const url of ['intent://pay', 'bankapp://pay']) location.assign(url);
    });
  assert.deepEqual(await page.evaluate(() => window.phone.opened), ['bankapp://pay']);

  await tapInPage(page, 'Voorwaarden lezen');
  await page.getByRole('heading', { name: 'Voorwaarden' }).waitFor();
  await tapInPage(page, 'Sluiten');
  await page.getByRole('heading', { name: 'Stadspas' }).waitFor();
  assert.deepEqual(tokenRequests(), [ssoName, ssoName]);

  await frame(page).getByRole('checkbox').check();
  // The page has 100 ms to object, which a busy machine must not use up.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 5000);
  await page.evaluate(() => window.appNavigation.goBack());
  await frame(page).getByText('nog een aanvraag openstaan').waitFor();
  await page.clock.resume();
  await frame(page).getByRole('checkbox').uncheck();
  await button(page, /Terug/).tap();
  await untilOpen(page, 'main-overview');
});

test('a crafted link gets no token, not even that of the open embed', async () => {
  const page = await startApp({ citizen: 'anna' });
  const loaded: string[] = [];
  await page.route('https://other.example/**', (route) => {
    loaded.push(route.request().url());
    return route.fulfill({ contentType: 'text/html', body: html('Elders').body });
  });
  const ssoName = 'cvt-webview';
  await openLink(page, 'embed', { url: web(page, '/diensten/stadspas?token={token}'), ssoName });
  await frame(page).getByText('aangemeld als Anna').waitFor();

  await openLink(page, 'embed', { url: 'https://other.example/?token={token}', ssoName });
  await until(() => loaded.length > 0, 'the other site loads');
  assert.deepEqual(loaded, ['https://other.example/?token=']);
  assert.deepEqual(tokenRequests(), [ssoName]);
});

test('signed out, a page invites to sign in; an unknown link opens in the browser', async () => {
  const page = await startApp();
  await openLink(page, 'embed', {
    url: web(page, '/diensten/stadspas?token={token}'),
    ssoName: 'cvt-webview',
  });
  await page.getByRole('heading', { name: 'Meld u aan om uw gegevens te zien' }).waitFor();

  await openLink(page, 'bestaat/niet', { a: '1' });
  await page.getByRole('link', { name: 'Link openen in browser' }).tap();
  assert.deepEqual(await page.evaluate(() => window.phone.opened), [web(page, '/bestaat/niet?a=1')]);
  await button(page, 'Terug naar startscherm').tap();
  await untilOpen(page, 'main-overview');
});
