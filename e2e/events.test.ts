import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { button, lastQuery, openScreen, scrollUntil, see } from './helpers.ts';

/** A Saturday; summer time starts the night after. */
const now = '2026-03-28T09:00:00+01:00';
const concert = /^Avondconcert/;

async function openEvents(start?: Parameters<typeof startApp>[0]) {
  const page = await startApp({ now, ...start });
  await openScreen(page, 'events-overview');
  await button(page, concert).waitFor();
  return page;
}

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).tap();

test('a visitor scrolls through the events, searches and filters them', async () => {
  const page = await openEvents({ hasAddress: true });
  assert.deepEqual(lastQuery('GET /uitdatabank/events'), {
    uitpas: 'false',
    free: 'false',
    postalCode: '9995',
    page: '1',
  });
  await scrollUntil(page, () => page.getByRole('link', { name: /Ontdek het aanbod/ }).count());
  await scrollUntil(page, () => lastQuery('GET /uitdatabank/events').page === '4');

  const search = page.getByPlaceholder('Zoek op activiteit');
  await search.fill('walvissen');
  await button(page, 'wis alle filters').tap();
  await button(page, concert).waitFor();
  assert.equal(await search.inputValue(), '');

  await button(page, 'Filter').tap();
  await tick(page, 'Vlieg');
  await page.getByRole('radio', { name: 'Dit weekend' }).tap();
  await expectAccessible(page);
  await button(page, 'Toon 1 resultaat').tap();
  await button(page, 'Gezinszwemmen - 29 mrt. • Sportactiviteit').waitFor();
  assert.partialDeepStrictEqual(lastQuery('GET /uitdatabank/events'), {
    'audience[]': 'vlieg',
    dateFrom: '2026-03-28',
    dateTo: '2026-03-29',
    page: '1',
  });

  await button(page, 'Actieve filter "Vlieg" wissen').tap();
  await button(page, concert).waitFor();
});

test('preferences fill "Voor u" without narrowing the list, and dismissing the editor undoes changes', async () => {
  const page = await openEvents();
  await button(page, 'Duid uw voorkeuren aan').tap();
  await tick(page, 'Film');
  await button(page, 'Voorkeuren bewaren').tap();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await button(page, concert).waitFor();

  await button(page, 'Voorkeuren').tap();
  await button(page, 'Wis alle').tap();
  await page.getByRole('checkbox', { name: 'Film', checked: false }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  await button(page, 'Toon alle').tap();
  await button(page, concert).waitFor({ state: 'hidden' });
  await until(
    async () => (await button(page, /^Filmavond/).count()) === 5,
    'all five film nights are listed',
  );
});

test('an event is shared, booked and put in the calendar at the right instant', async () => {
  const page = await openEvents({
    answers: { calendarPermission: 'granted', alert: 'Ja', shareText: 'shared' },
  });
  await button(page, concert).tap();
  for (const text of [
    'Zondag 29 mrt. van 20:00 tot 22:30',
    'Kansentarief: 3 EUR',
    'Geschikt voor 18 tot 100 jaar',
  ]) {
    await see(page, text);
  }

  await button(page, 'Voeg toe aan kalender').tap();
  await see(page, 'Evenement is toegevoegd aan uw kalender');
  assert.partialDeepStrictEqual(await page.evaluate(() => window.phone.calendar), [
    {
      title: 'Avondconcert van Harmonie De Eendracht - Concert',
      startDate: '2026-03-29T18:00:00.000Z',
      endDate: '2026-03-29T20:30:00.000Z',
      location: 'Lindelaan 12, 9995 Korvaal',
    },
  ]);

  await button(page, 'Delen').tap();
  await page.waitForFunction(() => window.phone.shared[0]?.url?.includes('/agenda/avondconcert'));

  await button(page, 'Reserveer').tap();
  await button(page, /^Bel/).tap();
  await button(page, /^Email/).tap();
  await page.getByRole('link', { name: 'Koop tickets' }).tap();
  assert.deepEqual(await page.evaluate(() => window.phone.opened), [
    'tel:095550123',
    'mailto:tickets@delinde.example.org',
    'https://delinde.example.org/tickets',
  ]);
});

test('a refused permission leads to the settings, and a failed calendar write is reported', async () => {
  const page = await openEvents({ answers: { calendarPermission: 'denied', calendar: 'failing' } });
  expectErrors(/Error saving event to calendar/);
  await button(page, concert).tap();
  await button(page, 'Voeg toe aan kalender').tap();
  await button(page, 'Ga naar apparaatinstellingen').tap();
  await page.waitForFunction(() => window.phone.opened.includes('app-settings:'));

  await page.evaluate(() => window.phone.setPermission('calendar', 'granted'));
  await button(page, 'Voeg toe aan kalender').tap();
  await button(page, 'Ja').tap();
  await page.getByRole('alertdialog').getByText('kon niet aan uw kalender worden toegevoegd').waitFor();
});

test('types that failed to load are requested again when the filter opens', async () => {
  expectErrors(/500/);
  const page = await openEvents({ fail: { 'GET /uitdatabank/terms': 500 } });
  await until(() => requests('GET /uitdatabank/terms').length > 0, 'the types were requested');
  settings({ fail: null });
  await button(page, 'Filter').tap();
  await tick(page, 'Film');
});
