import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, setTime, settings, startApp, until } from './harness.ts';
import { button, openLink, text } from './helpers.ts';

const now = '2026-03-09T09:00:00+01:00';
const collectionsCall = 'GET /recycling/collections';

const field = (page: Page, name: string) => page.getByRole('searchbox', { name });
const reminders = (page: Page) => page.evaluate(() => window.phone.notifications);

async function choose(page: Page, label: string, search: string, result: string | RegExp) {
  await field(page, label).fill(search);
  await button(page, result).tap();
}

function remindersOn(dayOf: boolean) {
  const dayBefore = { enabled: true, time: '2022-01-01T19:00:00+01:00' };
  const recycling = { enabled: true, promptDismissed: true, dayBefore };
  return {
    notificationSettings: {
      recycling: { ...recycling, dayOf: { enabled: dayOf, time: '2022-01-01T07:00:00+01:00' } },
    },
  };
}

test('three chained searches give an address, and the calendar follows it', async () => {
  const page = await startApp({ tenant: 'kestria', now });
  await button(page, /^Afvalkalender Geef uw adres in/).tap();
  await button(page, 'Adres toevoegen').tap();

  await field(page, 'Postcode + Gemeente').fill('Nergens');
  await text(page, 'Geen gemeentes gevonden').waitFor();
  await choose(page, 'Postcode + Gemeente', '9997', '9997 - Lindemeer');
  await choose(page, 'Straat', 'mar', 'Markt');
  await choose(page, 'Huisnummer en toevoeging', '3', '3');

  // Another municipality clears the later fields without searching for their old texts.
  await choose(page, 'Postcode + Gemeente', 'korv', '9996 - Korvaal');
  assert.equal(await field(page, 'Straat').inputValue(), '');
  assert.equal(await field(page, 'Huisnummer en toevoeging').count(), 0);
  assert.ok(await button(page, 'Volgende').isDisabled());
  assert.equal(requests('GET /address/streets').length, 1);

  await page.locator('[aria-label=Straat]:focus').fill('ke');
  await text(page, 'Voer tenminste 3 lettertekens in').waitFor();
  await choose(page, 'Straat', 'kerk', 'Kerkstraat');
  await field(page, 'Huisnummer en toevoeging').fill('999');
  await text(page, 'Dit huisnummer bestaat niet.').waitFor();
  await choose(page, 'Huisnummer en toevoeging', '7 3', '7 3');
  await button(page, 'Volgende').tap();

  await text(page, 'maandag 9 maart').first().waitFor();
  assert.deepEqual(
    requests(collectionsCall).findLast(({ query }) => query.untilDate === '2026-03-15')?.query,
    {
      municipalityId: '49001',
      streetId: '1002',
      postalCode: '9996',
      houseNumber: '7',
      fromDate: '2026-03-09',
      untilDate: '2026-03-15',
    },
  );
});

test('a citizen moves to another postal code of the municipality, then deletes the address', async () => {
  expectErrors(/500/);
  const page = await startApp({ hasAddress: true, fail: { 'GET /address/streets': 500 } });
  await openLink(page, 'profiel/adres?onConfirm=x');
  await field(page, 'Straat').fill('kerk');
  await text(page, 'Ophalen van straatnamen mislukt').waitFor();
  // It would store the old street.
  assert.ok(await button(page, 'Volgende').isDisabled());
  settings({ fail: { 'GET /address/streets': false } });
  await choose(page, 'Straat', 'kerks', 'Kerkstraat');
  assert.equal(await field(page, 'Huisnummer en toevoeging').inputValue(), '');
  await choose(page, 'Huisnummer en toevoeging', '7 1', '7 1');
  await button(page, 'Volgende').tap();
  await field(page, 'Straat').waitFor({ state: 'detached' });

  await openLink(page, 'recycling');
  await button(page, 'Adres beheren').tap();
  await text(page, 'Kerkstraat 7 1, 9996 Korvaal').waitFor();
  await button(page, 'Adres verwijderen').tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Verwijderen' }).click();
  await button(page, 'Adres toevoegen').tap();
  assert.equal(await field(page, 'Straat').inputValue(), '');
});

test('the calendar shows collections by week and by month, and a detail page', async () => {
  const page = await startApp({ hasAddress: true, now });
  await button(page, /^Woensdag 11 maart .*PMD/).tap();
  await text(page, '09.03.26 - 15.03.26').waitFor();
  assert.ok(await button(page, 'Vorige week').isDisabled());
  await expectAccessible(page);

  await button(page, 'Grofvuil - Op aanvraag').tap();
  await button(page, /^Vraag uw ophaling telefonisch aan/).tap();
  await until(() => page.evaluate(() => window.phone.opened.includes('tel:+3220001234')), 'it dials');
  await button(page, 'Afvalkalender').tap();
  await button(page, 'Volgende week').tap();
  await text(page, 'woensdag 18 maart').waitFor();

  await page.getByRole('tab', { name: 'Kalender' }).tap();
  await text(page, 'Er is geen afvalophaling').waitFor();
  await button(page, 'GFT, PMD, 11 Maart 2026').tap();
  await button(page, 'PMD').waitFor();
  assert.equal(requests(collectionsCall).at(-1)?.query.fromDate, '2026-02-23');
  assert.equal(requests(collectionsCall).at(-1)?.query.untilDate, '2026-04-05');
  await expectAccessible(page);

  await page.getByRole('tab', { name: 'Lijst' }).tap();
  await button(page, 'Sta push notificaties toe').tap();
  await page.getByRole('heading', { name: 'Notificaties' }).waitFor();
  await openLink(page, 'recycling');
  await text(page, 'Deze week').waitFor();
  assert.equal(await text(page, 'Mis de volgende afvalophaling niet').count(), 0);
});

test('the calendar survives a junk date, an unreadable response and no network', async () => {
  const unreadable = { status: 200, body: [null, { timestamp: 'ooit' }] };
  const page = await startApp({ hasAddress: true, now, fail: { [collectionsCall]: unreadable } });
  await button(page, /^Afvalkalender Er ging iets mis/).waitFor();
  await openLink(page, 'recycling-overview/morgen');
  await button(page, 'Probeer opnieuw').waitFor();
  settings({ fail: { [collectionsCall]: { status: 200, body: [] } } });
  await button(page, 'Probeer opnieuw').tap();
  await text(page, 'Er is geen afvalophaling').waitFor();
  await text(page, 'Deze week').waitFor();

  await page.evaluate(() => window.phone.setNetwork({ isConnected: false, isInternetReachable: false }));
  await text(page, 'Probeer de vliegtuigmodus uit te schakelen').waitFor();
});

test('home tries a failed request again on return, and has the next collection in the morning without it', async () => {
  expectErrors(/500/);
  const failing = { fail: { [collectionsCall]: 500 } };
  const page = await startApp({ hasAddress: true, now: '2026-03-14T19:00:00+01:00', ...failing });
  const failed = button(page, /^Afvalkalender Er ging iets mis/);
  await failed.waitFor();
  settings({ fail: null });
  await failed.tap();
  await text(page, 'Deze week').waitFor();
  await button(page, 'Overzicht').first().tap();
  const tile = button(page, /^Woensdag 18 maart .*PMD/);
  await tile.waitFor();

  await page.evaluate(() => window.phone.setAppState('background'));
  settings(failing);
  await setTime(page, '2026-03-15T07:00:00+01:00');
  await page.reload();
  await tile.waitFor();
});

for (const start of [now, '2026-10-12T09:00:00+02:00']) {
  test(`reminders from ${start} keep their time when summer time changes, and open their week`, async () => {
    const page = await startApp({ hasAddress: true, now: start, state: remindersOn(true) });
    await until(async () => (await reminders(page)).length === 63, 'the reminders are scheduled');
    const all = await reminders(page);
    const localTime = (date: Date | string) =>
      new Date(date).toLocaleTimeString('sv', { timeZone: 'Europe/Brussels', timeStyle: 'short' });
    const times = all.map(
      ({ content, date }) => `${/morgen|vandaag|app/i.exec(content.body)} ${localTime(date)}`,
    );
    assert.deepEqual(
      new Set(times.map((time) => time.toLowerCase())),
      new Set(['morgen 19:00', 'vandaag 07:00', 'app 20:00']),
    );
    assert.equal(requests(collectionsCall).length, 1, 'the tile and the reminders share a request');

    const [day, week] = start === now ? ['2026-04-09', '06.04.26'] : ['2026-10-30', '26.10.26'];
    for (const { id } of all.filter(({ content }) => String(content.data?.url).endsWith(day))) {
      await page.evaluate((id) => window.phone.tapNotification(id), id);
      await text(page, `${week} - `).waitFor();
      // The evening's reminder may leave the page anywhere; the morning's, for the same day, opens the week again.
      await button(page, 'Volgende week').tap();
      await page.getByRole('tab', { name: 'Kalender' }).tap();
      await text(page, `${week} - `).waitFor({ state: 'detached' });
    }
  });
}

test('after a move to an address without waste data nothing of the old street remains', async () => {
  expectErrors(/400/);
  const page = await startApp({ tenant: 'kestria', hasAddress: true, now, state: remindersOn(false) });
  await until(async () => (await reminders(page)).length > 50, 'the reminders are scheduled');
  await button(page, /^Woensdag 11 maart/).tap();
  await button(page, 'Adres beheren').tap();
  await button(page, 'Adres wijzigen').tap();
  await choose(page, 'Postcode + Gemeente', 'heide', '9994 - Heidebroek');
  await choose(page, 'Straat', 'markt', 'Markt');
  await choose(page, 'Huisnummer en toevoeging', '3', '3');
  await button(page, 'Volgende').tap();
  await until(async () => (await reminders(page)).length === 0, 'the reminders are cancelled');

  await button(page, 'Afvalkalender').tap();
  await button(page, 'Naar Overzicht').tap();
  await button(page, 'Afvalkalender De afvalkalender is nog niet beschikbaar voor uw adres.').waitFor();
});
