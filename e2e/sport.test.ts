import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { button, byRole, openScreen, text } from './helpers.ts';

const lastQuery = (call: string) => String(new URLSearchParams(requests(call).at(-1)?.query));

async function expectOpened(
  page: Page,
  role: 'link' | 'button',
  name: string | RegExp,
  url: string | RegExp,
) {
  await page.evaluate(() => (window.phone.opened.length = 0));
  await byRole(page, role, name).tap();
  await page.waitForFunction(() => window.phone.opened.length > 0);
  const [opened = ''] = await page.evaluate(() => window.phone.opened);
  if (typeof url === 'string') assert.equal(opened, url);
  else assert.match(opened, url);
}

test('from a sport to a club, its location and its domain, with the links that leave the app', async () => {
  const page = await startApp({ hasAddress: true });
  await button(page, /^Zin om te sporten/).tap();
  await button(page, 'Alle sporten').tap();
  assert.equal(lastQuery('GET /sports/branches'), '', 'a municipality sends no postal code');

  const search = byRole(page, 'searchbox', 'Zoek op sport');
  await search.fill('schaak');
  await button(page, 'wis zoekopdracht').tap();
  await button(page, 'Atletiek').waitFor();
  await search.fill('VOET');
  await button(page, 'Voetbal').tap();
  await button(page, 'Zaalvoetbal').tap();
  await button(page, 'Toon alle sportclubs en -plaatsen').last().tap();
  await button(page, 'KFC Korvaal, sporttak: Voetbal, G-sportclub').tap();
  assert.match(lastQuery('GET /sports/clubs'), /^sportBranchId=zaalvoetbal&/);

  await text(page, '10.09.1948').waitFor();
  await expectOpened(page, 'link', /^www\./, 'https://www.example.org/kfc-korvaal');
  await expectOpened(page, 'button', 'LinkedIn', 'https://linkedin.example.org/korvaal-kfc-eendracht');
  await expectOpened(
    page,
    'link',
    /^Meld foutieve/,
    'mailto:sportclubs@example.org?subject=Organisatie%3Dkorvaal-kfc-eendracht',
  );

  await button(page, 'Voetbalveld De Linde').tap();
  await expectOpened(page, 'link', 'Routeplanner', /\?q=Sportlaan%202%2C%209995%20Korvaal$/);
  await expectOpened(page, 'link', 'Bezoek de website', 'https://www.example.org/sport/de-linde');
  await button(page, 'Toon alle').tap();
  // This club has no contact details and no registered office.
  await button(page, /^KFC Sparta, sporttak/).tap();
  await text(page, 'Feitelijke vereniging').waitFor();
  assert.equal(await text(page, 'Maatschappelijke zetel').count(), 0);

  await button(page, 'Voetbalveld De Linde').first().tap();
  await button(page, /^KFC Olympia, sporttak/).waitFor();
  await button(page, 'Voetbalveld De Linde').tap();
  await button(page, 'Bekijk details').tap();
  await byRole(page, 'tab', 'Sportplaatsen').tap();
  await button(page, /^Zwembad De Linde, Zwembad, Sportlaan 2/).tap();
  await button(page, 'Sportpark De Linde').waitFor();
});

test('clubs are searched from the third letter and filtered; only the result button keeps a choice', async () => {
  const page = await startApp();
  await openScreen(page, 'sport-clubs-overview');
  const search = byRole(page, 'searchbox', 'Zoek op sportclub');
  await search.fill('sp');
  await button(page, 'Filter').tap();
  await button(page, 'Toon 80 resultaten').waitFor();
  await byRole(page, 'searchbox', 'Filter op sport').fill('JUD');
  await byRole(page, 'radio', 'Judo').tap();
  await button(page, 'Toon 5 resultaten').waitFor();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, /^KFC Korvaal/).waitFor();

  await button(page, 'Filter').tap();
  await byRole(page, 'radio', 'Dansen').tap();
  await byRole(page, 'radio', 'Senioren (50+)').tap();
  await button(page, 'Toon 3 resultaten').tap();
  await search.fill('spa');
  await button(page, /^Dansstudio Korvaal/).waitFor({ state: 'hidden' });
  await until(() => lastQuery('GET /sports/clubs').includes('name=spa'), 'the search is sent');
  assert.equal(
    lastQuery('GET /sports/clubs'),
    'sportBranchId=dansen&page=1&targetAudienceId=senioren-50-&name=spa&organisationTypeId=Sportclub',
  );

  await search.fill('schaak');
  await button(page, 'wis alle filters').tap();
  await button(page, /^KFC Korvaal/).waitFor();
  assert.equal(await search.inputValue(), '');
});

test("a sport's filter belongs to the page in view, and clearing it keeps the sport", async () => {
  const page = await startApp();
  await openScreen(page, 'sport-detail', { id: 'judo', title: 'Judo' });
  await byRole(page, 'tab', 'Sportplaatsen').tap();
  await button(page, 'Filter').tap();
  await byRole(page, 'radio', 'Danszaal').tap();
  await button(page, 'Toon 0 resultaten').waitFor();
  assert.equal(
    lastQuery('GET /sports/locations'),
    'sportBranchId=judo&page=1&infrastructureTypeId=danszaal&name=',
  );
  await page.getByRole('dialog').getByRole('button', { name: /^Wis/ }).tap();
  await button(page, 'Toon 8 resultaten').tap();
  await button(page, /^Dojo De Linde/).tap();
  await button(page, 'Judo').waitFor();
});

test('a failed list offers a retry; all its pages load, and the first is still there ten minutes later', async () => {
  expectErrors(/500/);
  const page = await startApp({ now: '2026-03-14T09:00:00+01:00', fail: { 'GET /sports/locations': 500 } });
  await openScreen(page, 'sport-locations-overview');
  await button(page, 'Probeer opnieuw').waitFor();
  settings({ fail: { 'GET /sports/locations': false } });
  await button(page, 'Probeer opnieuw').tap();

  const scrollTo = (row: RegExp, distance: number) =>
    until(async () => {
      await page.mouse.move(200, 500);
      await page.mouse.wheel(0, distance);
      return button(page, row).isVisible();
    }, `${row} shows`);
  await scrollTo(/^Petanquebaan De Meersen/, 2000);
  await page.clock.fastForward('11:00');
  await scrollTo(/^Voetbalveld De Linde/, -2000);
  assert.deepEqual(
    requests('GET /sports/locations')
      .map(({ query }) => new URLSearchParams(query).get('page'))
      .filter(Boolean),
    ['1', '1', '2', '3', '4'],
  );
});

test('the rows of a list are in place from the first frame', async () => {
  const page = await startApp();
  await openScreen(page, 'sports-overview');
  await button(page, 'Atletiek').waitFor();
  await page.evaluate(() => window.appNavigation.goBack());
  const places = await page.evaluate(async () => {
    const seen = new Set<number>();
    window.appNavigation.navigate('sports-overview');
    for (let frame = 0; frame < 60; frame++) {
      await new Promise(requestAnimationFrame);
      const row = document.querySelector('[data-testid^="sports.list"]');
      if (row) seen.add(row.getBoundingClientRect().top);
    }
    return [...seen];
  });
  assert.equal(places.length, 1);
});

test('the regional edition sends the postal code, and a failing carousel leaves the others alone', async () => {
  const page = await startApp({
    tenant: 'kestria',
    hasAddress: true,
    fail: { 'GET /sports/clubs': 'nonsense' },
  });
  await button(page, /^Zin om te sporten/).tap();
  await page.getByRole('alert').filter({ hasText: 'Sportclubs' }).waitFor();
  await button(page, 'Alle sporten').waitFor();
  await button(page, 'Alle sportplaatsen').waitFor();
  assert.equal(await button(page, 'Alle sportclubs').count(), 0);
  assert.deepEqual(
    ['branches', 'clubs', 'locations'].map((list) => lastQuery(`GET /sports/${list}`)),
    ['postalCode=9995', 'postalCode=9995&organisationTypeId=Sportclub', 'postalCode=9995'],
  );
});
