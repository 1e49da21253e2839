import assert from 'node:assert/strict';
import { test } from 'node:test';

import { archive } from '../local-backend/world/news.ts';
import { expectErrors, requests, settings, startApp, until } from './harness.ts';
import { button, opened, openScreen, scrollUntil, see } from './helpers.ts';

const now = '2026-03-28T09:00:00+01:00';
const article = /^Nieuwe fietssnelweg/;
const localItem = /^Speeltuin aan de Lindelaan/;

async function openNews(start?: Parameters<typeof startApp>[0]) {
  const page = await startApp({ now, ...start });
  await openScreen(page, 'news-overview');
  await button(page, localItem).waitFor();
  return page;
}

test('an item that is published while reading makes no item appear twice, also after a restart', async () => {
  const page = await openNews();
  settings({ hasBreakingNews: true });
  const { length } = archive();
  const lastRow = page.getByTestId(new RegExp(`^news-overview\\.${length - 1}\\.(news-)?teaser$`));
  await scrollUntil(page, () => lastRow.count());
  assert.ok((await lastRow.getAttribute('aria-label'))?.startsWith(archive().at(-1)!.title));
  assert.ok((await button(page, /Geplubiceerd/).count()) < length / 2, 'rows are recycled');
  await page.waitForFunction(() =>
    Object.entries(localStorage).some(
      ([key, text]) => key.includes('getNewsPages') && text.includes('"currentPage":4'),
    ),
  );

  await page.reload();
  await see(page, 'Welkom');
  const before = requests('GET /v1/news').length;
  await openScreen(page, 'news-overview');
  await button(page, /^Stormweer op komst/).waitFor();
  await page.clock.runFor(5000);
  assert.deepEqual(
    new Set(
      requests('GET /v1/news')
        .slice(before)
        .map(({ query }) => query.page),
    ),
    new Set(['1']),
  );
  assert.ok(requests('GET /v1/news').length - before <= 3, 'the requests have stopped');
});

test('the filter narrows the list, "Sluiten" undoes it, and preferences fill "Voor u"', async () => {
  const page = await openNews();
  await button(page, 'Filter').tap();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('radio', { name: 'In deze periode' }).tap();
  await sheet.getByRole('checkbox', { name: 'Kestrische Overheid' }).tap();
  await sheet.getByRole('button', { name: 'Filter', exact: true }).tap();
  await sheet.waitFor({ state: 'hidden' });
  await button(page, /^Vraag nu uw premie/).waitFor();
  assert.equal(await button(page, localItem).count(), 0);
  assert.deepEqual(requests('GET /v1/news').at(-1)?.query, {
    governmentFilter: 'true',
    start: '2026-03-21',
    end: '2026-03-28',
    page: '1',
  });

  await button(page, 'Filter').tap();
  await sheet.getByRole('radio', { name: 'Vorig jaar' }).tap();
  await sheet.getByRole('button', { name: /^Sluit/ }).tap();
  await button(page, 'Actieve filter "21 maart 2026 - 28 maart 2026" wissen').tap();

  await button(page, 'Duid uw voorkeuren aan').tap();
  await page.getByRole('checkbox', { name: 'Welzijn en zorg' }).tap();
  await button(page, 'Voorkeuren bewaren').tap();
  await sheet.waitFor({ state: 'hidden' });
  await button(page, 'Toon alle').tap();
  await button(page, /^Vrijwilligers gezocht.* - Geplubiceerd op 20 mrt/).tap();
  await page.getByRole('link', { name: 'Lees meer' }).tap();
  assert.match(String(await opened(page)), /nieuws\/vrijwilligers-gezocht/);
});

test('an article fails, loads at the retry, and plays its videos', async () => {
  const page = await openNews({ fail: { 'GET /news/fietssnelweg': 500 }, answers: { shareText: 'shared' } });
  expectErrors(/500/);
  await button(page, article).tap();
  await see(page, 'Er liep iets mis');
  settings({ fail: null });
  await button(page, 'Probeer opnieuw').tap();

  await button(page, 'Delen').tap();
  await page.waitForFunction(() =>
    window.phone.shared[0]?.message?.startsWith('Nieuws delen - Nieuwe fiets'),
  );
  await button(page, 'Vergroot de afbeelding').first().tap();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Sluit/ })
    .tap();

  for (const title of ['De opening', 'Zo werd het pad aangelegd']) {
    await page.frameLocator(`iframe[title="${title}"]`).locator('video').waitFor();
  }
  for (const name of ['Kaart van de fietssnelwegen', 'Laat uw fiets graveren', 'Vul de enquête in']) {
    await page.getByRole('link', { name }).tap();
  }
  assert.deepEqual(
    (await opened(page)).map((url) => new URL(url).pathname),
    ['/fietskaart', '/graveren', '/enquete'],
  );

  const video = page.locator('video');
  const isPaused = () => video.evaluate((element: HTMLVideoElement) => element.paused);
  assert.ok(await isPaused());
  await video.press('Space');
  await until(
    () => video.evaluate((element: HTMLVideoElement) => element.currentTime > 0.2),
    'the video plays',
  );
  await openScreen(page, 'contact-overview');
  await until(isPaused, 'the video pauses out of view');
});

test('the link "in-uw-buurt" opens the news overview', async () => {
  const page = await startApp({ now });
  for (const link of ['in-uw-buurt', 'in-uw-buurt?news=onzin']) {
    await page.evaluate((path) => window.phone.openLink(`mijncivalto://${path}`), link);
    await page.waitForFunction(() => window.appNavigation.getCurrentRoute()?.name === 'news-overview');
    await page.evaluate(() => window.appNavigation.goBack());
    await page.waitForFunction(() => window.appNavigation.getCurrentRoute()?.name === 'main-overview');
  }
});

test('the regional edition has no preferences and no government option', async () => {
  const page = await openNews({ tenant: 'kestria' });
  assert.equal(await button(page, 'Duid uw voorkeuren aan').count(), 0);
  await button(page, 'Filter').tap();
  await page.getByRole('checkbox', { name: 'Mobiliteit' }).waitFor();
  assert.equal(await page.getByRole('checkbox', { name: 'Kestrische Overheid' }).count(), 0);
});

test('a detail that is opened without its record redirects to its overview', async () => {
  const page = await startApp({ now });
  for (const [screen, params, overview] of [
    ['news-detail', undefined, 'news-overview'],
    ['events-detail', { event: 'onzin' }, 'events-overview'],
  ] as const) {
    await openScreen(page, screen, params);
    await page.waitForFunction((name) => window.appNavigation.getCurrentRoute()?.name === name, overview);
  }
});
