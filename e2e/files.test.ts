import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, startApp } from './harness.ts';
import { button, openLink, openScreen, see } from './helpers.ts';

async function signIn(page: Page, citizen = 'Anna') {
  const [service] = await Promise.all([page.waitForEvent('popup'), button(page, /itsme/).tap()]);
  await service.getByRole('radio', { name: citizen }).check();
  await button(service, 'Aanmelden').click();
}

async function closeFilter(page: Page, name: string | RegExp) {
  await button(page, name).tap();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
}

test('a citizen follows their files year by year and opens one', async () => {
  const page = await startApp({ citizen: 'anna' });
  await openLink(page, 'aanvragen');
  await button(page, /^Dakisolatie.*Actie vereist/).waitFor();
  assert.ok(await button(page, 'Volgend jaar').isDisabled());
  await expectAccessible(page);

  await button(page, 'Vorig jaar').tap();
  await button(page, 'Vorig jaar').tap();
  await see(page, 'Er zijn geen lopende zaken voor dit jaar.');
  await button(page, 'Vorig jaar').tap();
  assert.ok(await button(page, 'Vorig jaar').isDisabled());
  await button(page, /^Geboorte van Mats/).tap();
  await page.locator('iframe[src*="/app/fyler/R2Vib29ydGUgdmFuIE1hdHM?"]').waitFor();
});

test('stored files show while signed out and go when another citizen signs in', async () => {
  expectErrors(/500/);
  const items = [{ id: 'a', name: 'Dak van Anna', createdAt: new Date().toISOString() }];
  const key = 'open-files/openFileItems';
  const page = await startApp({
    storage: { [key]: JSON.stringify({ owner: '88000000104', items }) },
    fail: { 'GET /dossiers': 500 },
  });
  await openLink(page, 'aanvragen');
  await button(page, /^Dak van Anna/).waitFor();
  await button(page, 'Aanmelden').tap();
  await signIn(page, 'Maria');
  await see(page, 'Tijdelijk probleem');
  assert.equal(await page.evaluate((name) => localStorage.getItem(name), key), null);
});

test('a citizen finds a request of another municipality and starts its form', async () => {
  const page = await startApp({ citizen: 'anna' });
  await openLink(page, 'aanvragen');
  await button(page, 'Nieuwe aanvraag of aangifte doen').tap();
  const search = page.getByPlaceholder('Zoek op aanvraag');
  await search.fill('xyz');
  await button(page, 'wis filter').tap();
  await button(page, 'Straatfeest organiseren Korvaal').waitFor();

  const place = page.getByPlaceholder('Gemeente of postcode');
  await button(page, 'Filter').tap();
  await place.fill('zavel');
  await button(page, 'Zavelbeek').click();
  await page.getByRole('checkbox', { name: 'Woonst en vastgoed' }).tap();
  await button(page, 'Toon 2 resultaten').waitFor();
  await expectAccessible(page);
  await closeFilter(page, /^Sluiten/);
  await button(page, 'Straatfeest organiseren Korvaal').waitFor();

  await button(page, 'Filter').tap();
  // The sheet gets its role, and takes over the keyboard focus, only once it has slid in.
  await page.getByRole('dialog').waitFor();
  await place.fill('9997');
  await button(page, 'Lindemeer').waitFor();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await button(page, /"Lindemeer" wissen/)
    .last()
    .waitFor();
  await closeFilter(page, /^Toon \d+ resultaten/);
  await search.fill('PARKEER');
  await button(page, 'Parkeerkaart voor bewoners Lindemeer').tap();
  await button(page, 'Dienstverlening aanvragen').tap();
  await page.locator('iframe[src*="/formulieren/parkeerkaart"]').waitFor();
});

test('a link to a request waits for the sign-in; its page opens outside the app', async () => {
  const page = await startApp({ tenant: 'kestria' });
  await openLink(page, 'aanvragen/P1012');
  await button(page, 'Open de locatie filter').waitFor();
  await button(page, 'Aanmelden').tap();
  await signIn(page);
  await page.getByRole('link', { name: 'Dienstverlening aanvragen' }).tap();
  assert.match((await page.evaluate(() => window.phone.opened)).join(), /aanvragen\/studietoelage$/);
});

test('admissions open from a theme page and show which expire', async () => {
  const page = await startApp({ citizen: 'anna' });
  await openScreen(page, 'lumex-theme-detail', { lumexCode: 'T05' });
  await button(page, /toelatingen/i).tap();
  await page.getByRole('heading', { name: 'Er zijn geen toelatingen voor Onderwijs' }).waitFor();
  await button(page, 'wis alle filters').tap();
  await button(page, /^Visverlof, Vervallen, Geldig van/).waitFor();
  await expectAccessible(page);

  await button(page, 'Filter').tap();
  await page.getByRole('radio', { name: 'Deze maand' }).tap();
  await closeFilter(page, 'Toon 1 resultaat');
  await button(page, /^Parkeervergunning bewoners, Vervalt binnenkort/).waitFor();
});

test('a linked attest opens once after signing in; the list is searched and filtered', async () => {
  const page = await startApp();
  await openLink(page, 'attesten?productId=P1002&requestId=1');
  await signIn(page);
  await page.locator('iframe[src*="/app/attesten-en-toelatingen/attest-1?"]').waitFor();
  await button(page, /^Attest opvragen/).tap();
  await button(page, 'Attest van woonst').waitFor();
  // No pinned copy of a section's title may cover the header.
  assert.equal(await page.getByText('Attesten burgerlijke stand (5)').count(), 1);

  await button(page, 'Filter').tap();
  await page.getByRole('checkbox', { name: 'Fiscale attesten (2)' }).tap();
  await page.getByRole('checkbox', { name: 'U en uw gezin (4)' }).tap();
  await closeFilter(page, 'Toon 1 resultaat');
  await button(page, 'Fiscaal attest kinderopvang').waitFor();
  await expectAccessible(page);

  await page.getByPlaceholder('Zoek op attest').pressSequentially('xyz');
  await page.getByRole('heading', { name: 'Er zijn geen attesten beschikbaar' }).waitFor();
  assert.equal(await page.getByPlaceholder('Zoek op attest').inputValue(), 'xyz');
  await button(page, /^Wis filters/)
    .last()
    .tap();
  await button(page, 'Attest van woonst').waitFor();
});
