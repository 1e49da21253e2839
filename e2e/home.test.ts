import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { button, opened, openScreen, see } from './helpers.ts';

const newsItems = (page: Page) => button(page, /Geplubiceerd/);
const quickActions = (page: Page) => page.evaluate(() => window.phone.quickActions.map(({ title }) => title));
const choose = (page: Page, id: string) => page.evaluate((id) => window.phone.chooseQuickAction(id), id);
const preferring = (category: string) => ({
  preferences: { newsPreferences: { selectedPreferences: [category], selectedTenants: [] } },
});

test('home shows its blocks in order, and refetches the news on return', async () => {
  const page = await startApp({ citizen: 'anna', hasAddress: true });
  await button(page, 'Meer evenementen').waitFor();
  await button(page, 'Meer nieuws').waitFor();
  assert.deepEqual(await page.getByRole('heading', { level: 4 }).allInnerTexts(), [
    "Thema's",
    'Nieuws',
    'UiT in uw buurt',
    'Sport in uw buurt',
    'Jobs in uw buurt',
  ]);
  assert.equal(await newsItems(page).count(), 2);
  assert.deepEqual(
    requests('GET /uitdatabank/events').map(({ query }) => query.postalCode),
    ['9995'],
  );
  await expectAccessible(page);

  await newsItems(page).first().tap();
  await page.getByRole('heading', { name: /^Nieuwe fietssnelweg/ }).waitFor();
  settings({ hasBreakingNews: true });
  await button(page, 'Overzicht').last().tap();
  await button(page, /^Stormweer op komst/).waitFor();
});

test('stored preferences apply to the first request, and are dropped only when nothing matches', async () => {
  const categories = () => requests('GET /v1/news').map(({ query }) => query['categories[]']);
  await newsItems(await startApp({ state: preferring('milieu') }))
    .first()
    .waitFor();
  assert.deepEqual(categories(), ['milieu']);

  await newsItems(await startApp({ state: preferring('discontinued') }))
    .first()
    .waitFor();
  assert.deepEqual(categories(), ['discontinued', undefined]);
});

test('teasers have distinct loading, failed and empty states', async () => {
  expectErrors(/500/);
  const page = await startApp({ fail: { 'GET /v1/news': 500, 'GET /uitdatabank/events': 'never' } });
  await page
    .getByTestId(/overview-screen\.events\.teaser-section$/)
    .getByText('Aan het laden')
    .waitFor();
  await page.getByTestId(/news-overview\.error\.alert$/).waitFor();
  assert.equal(await page.getByText(/geen (evenementen|nieuws)/).count(), 0);

  settings({ fail: null, hasNews: false, hasEvents: false });
  await page.reload();
  await see(page, 'Er zijn momenteel geen evenementen');
  await page.getByRole('link', { name: /ontdek nieuws/ }).tap();
  assert.deepEqual(await opened(page), ['https://kestria.example.org/nieuws']);
});

test('after a move, the events teaser shows its loader instead of the old empty result', async () => {
  const page = await startApp({ hasAddress: true, hasEvents: false });
  await see(page, 'Er zijn momenteel geen evenementen');
  await openScreen(page, 'change-address');
  await page.getByRole('searchbox', { name: 'Straat' }).fill('kerk');
  await button(page, 'Kerkstraat').tap();
  await page.getByRole('searchbox', { name: 'Huisnummer en toevoeging' }).fill('7 1');
  settings({ fail: { 'GET /uitdatabank/events': 'never' } });
  await button(page, '7 1').tap();
  await button(page, 'Volgende').tap();
  await page
    .getByTestId(/overview-screen\.events\.teaser-section$/)
    .getByText('Aan het laden')
    .waitFor();
});

test('the regional edition asks for an address, and has only the wallet as a quick action', async () => {
  const page = await startApp({ tenant: 'kestria' });
  await button(page, 'Deel uw locatie').waitFor();
  assert.equal(await button(page, 'Meer evenementen').count(), 0);
  assert.deepEqual(await quickActions(page), ['Wallet']);
  assert.equal(requests('GET /appointment/redirect').length, 0);
  await button(page, 'Deel uw locatie').tap();
  await page.getByRole('heading', { name: /adres/i }).first().waitFor();
});

test('quick actions open an outside page or a flow, also from a cold start', async () => {
  const appointments = 'https://afspraken.example.org/';
  const page = await startApp({ outsidePages: { appointments } });
  await until(async () => (await quickActions(page)).length === 3, 'the actions are set');
  assert.deepEqual(await quickActions(page), ['Afspraak maken', 'Melding doen', 'Wallet']);
  await choose(page, 'open.makeAppointment');
  assert.deepEqual(await opened(page), [appointments]);
  await choose(page, 'open.makeReport');
  await page.getByRole('heading', { name: /meld/i }).first().waitFor();

  await page.evaluate(() => window.phone.startWith({ quickAction: { id: 'open.wallet' } }));
  await page.goto(new URL('/', page.url()).href);
  await page
    .getByRole('heading', { name: /wallet/i })
    .first()
    .waitFor();
});

test('the smart map recovers from a failed load, and accepts only its own messages', async () => {
  expectErrors(/500/);
  const page = await startApp({ tenant: 'lindemeer', fail: { 'GET /web/slimme-kaart': 500 } });
  await button(page, 'Kaart').tap();
  await see(page, 'Er is een onverwachte fout opgetreden');
  settings({ fail: null });
  await button(page, 'Probeer opnieuw').tap();
  const map = page.frameLocator('iframe');
  await map.getByRole('button', { name: 'Stadhuis' }).tap();
  assert.equal(requests('GET /web/slimme-kaart').at(-1)?.query.platform, 'ios');

  await page.evaluate(() => {
    const source = document.querySelector('iframe')!.contentWindow;
    const post = (origin: string, webViewMessage: string) =>
      window.dispatchEvent(new MessageEvent('message', { source, origin, data: { webViewMessage } }));
    post(location.origin, 'not JSON');
    post('https://ads.example.org', '{"url":"https://ads.example.org/offer"}');
  });
  await map.locator('body').evaluate(() => location.assign('tel:025550100'));
  assert.deepEqual(await opened(page), ['https://lindemeer.example.org/stadhuis', 'tel:025550100']);
  await map.getByRole('button', { name: 'Kaart sluiten' }).tap();
  await page.locator('iframe').waitFor({ state: 'detached' });
  await see(page, 'Welkom');
});
