import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { byRole, opened, press, useItsme } from './helpers.ts';

const heading = (page: Page, name: string | RegExp) => byRole(page, 'heading', name).first().waitFor();
const isOn = (page: Page, name: RegExp) => page.getByRole('switch', { name, checked: true }).waitFor();
const withVouchers = { flags: { 'cvt-dienstencheques': true } };

async function toLastSlide(page: Page) {
  await press(page, 'Volgende');
  await heading(page, 'Weten, doen en beleven');
  await press(page, 'Volgende');
  await heading(page, 'Persoonlijk en op maat');
}

async function enterAddress(page: Page, searches: Record<string, [search: string, result: string]>) {
  for (const [name, [search, result]] of Object.entries(searches)) {
    await page.getByRole('searchbox', { name }).fill(search);
    await press(page, result);
  }
  await press(page, 'Volgende');
}

const house: Parameters<typeof enterAddress>[1] = { Straat: ['mar', 'Markt'], Huisnummer: ['3', '3'] };

test('in the regional edition Anna signs in, is offered the local app and discovers the vouchers', async () => {
  expectErrors(/Link support error/);
  const page = await startApp({
    isOnboarded: false,
    tenant: 'kestria',
    ...withVouchers,
    answers: { notificationPermission: 'granted', unsupportedSchemes: ['market', 'itms-apps'] },
  });
  await page.context().route(/apps\.apple\.com|play\.google\.com/, (route) => route.fulfill({ body: '' }));
  await toLastSlide(page);
  await press(page, 'Aanmelden');
  await useItsme(page, 'Aanmelden', 'Anna');
  await press(page, 'Adres toevoegen');
  await enterAddress(page, { Postcode: ['9997', '9997 - Lindemeer'], ...house });

  await page.getByText('Lindemeer heeft een eigen app').waitFor();
  await press(page, 'Downloaden');
  await until(
    async () => /^https:.*(id1000000004|lindemeer)/.test((await opened(page)).at(-1)!),
    'the store is open',
  );
  await page.bringToFront();
  await press(page, 'Volgende');

  await byRole(page, 'switch', /eBox/).tap();
  await isOn(page, /eBox/);
  await press(page, 'Keuze bevestigen', 'Toestaan', 'Ontdek dienstencheques');
  await until(
    () => requests('GET /web/app/themas/u-en-uw-gezin/dienstencheques').length > 0,
    'the page loads',
  );
  await press(page, /^Sluiten/);
  await heading(page, /Anna$/);
});

test('after skipping the slides, each switch asks for what it needs, and a reminder must be chosen', async () => {
  const page = await startApp({ isOnboarded: false, answers: { alert: 'Open instellingen' } });
  await press(page, 'Overslaan');
  await byRole(page, 'switch', /Afvalophaling.*Vereist adres/).waitFor();
  await page.evaluate(() => (window.phone.answers.notificationPermission = 'denied'));
  await byRole(page, 'switch', /Afvalophaling/).tap();
  await page.waitForFunction(() => window.phone.opened.includes('app-settings:'));

  await page.evaluate(() => {
    window.phone.setPermission('notification', 'granted');
    window.phone.answers.alert = undefined;
  });
  await byRole(page, 'switch', /Afvalophaling/).tap();
  await enterAddress(page, house);
  await isOn(page, /Afvalophaling/);

  await byRole(page, 'switch', /eBox.*Vereist aanmelden om te activeren/).tap();
  await useItsme(page, 'Aanmelden', 'Anna');
  await isOn(page, /eBox/);

  await byRole(page, 'switch', 'De dag voordien').tap();
  await press(page, 'Keuze bevestigen', 'Oké');
  await byRole(page, 'switch', 'De dag zelf').tap();
  await page.locator('input[type=time]').fill('06:15');
  await page.waitForFunction(() =>
    window.phone.notifications.some(({ date }) => new Date(date).getMinutes() === 15),
  );
  await expectAccessible(page);
  await press(page, 'Keuze bevestigen', 'Niet toestaan');
  await heading(page, /Anna$/);
});

test('a failed look-up of the local app stays on the address page; a municipal edition never offers one', async () => {
  expectErrors(/500/);
  const lookUp = 'GET /tenant-config/app/{postalCode}';
  const page = await startApp({ isOnboarded: false, fail: { [lookUp]: 500 } });
  await toLastSlide(page);
  await press(page, 'Verdergaan zonder aanmelden', 'Adres toevoegen');
  await enterAddress(page, house);
  await until(() => requests('GET /tenant-config/app/9995').length > 0, 'the look-up is sent');
  await page.locator('button[aria-busy=true]').waitFor({ state: 'detached' });
  settings({ fail: { [lookUp]: null } });

  // The form still holds the stored address.
  await press(page, 'Adres toevoegen', 'Volgende');
  await heading(page, 'Meteen op de hoogte met push meldingen');
});

for (const hasFailedSince of [false, true]) {
  const moment = hasFailedSince ? 'another attempt has failed' : 'its sheet was closed';
  test(`a sign-in that is finished after ${moment} goes on too`, async () => {
    const page = await startApp({ isOnboarded: false });
    await toLastSlide(page);
    await press(page, 'Aanmelden');
    const [service] = await Promise.all([page.waitForEvent('popup'), press(page, /itsme/)]);
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    if (hasFailedSince) {
      expectErrors(/500/, /Signing in failed/);
      settings({ fail: { 'POST /authorization/authorizationUrl': 500 } });
      await press(page, 'Aanmelden', 'Toon andere opties', /via mobiele app/);
      await heading(page, 'Aanmelden mislukt');
    }
    await service.getByRole('button', { name: 'Aanmelden' }).click();
    await byRole(page, 'button', 'Adres toevoegen').waitFor();
  });
}

test('after two failed sign-ins the consent comes next, and a refusal keeps analytics silent', async () => {
  expectErrors(/Signing in failed/);
  const page = await startApp({ isOnboarded: false, tenant: 'lindemeer', ...withVouchers });
  await page.evaluate(() => window.phone.setScreenReader(true));
  await toLastSlide(page);
  await press(page, 'Aanmelden');
  await useItsme(page, 'Annuleren');
  await press(page, 'Meld u opnieuw aan');
  await useItsme(page, 'Annuleren');
  await press(page, 'Verdergaan zonder aanmelden');
  await byRole(page, 'link', 'privacybeleid').waitFor();
  await press(page, 'Niet toestaan', 'Sluiten');
  await heading(page, 'Welkom');
  assert.deepEqual(await page.evaluate(() => window.phone.events), []);
});

test('an earlier user gets the consent and the vouchers as gates', async () => {
  const state = { app: { seenModals: [] } };
  const page = await startApp({ citizen: 'anna', tenant: 'lindemeer', ...withVouchers, state });
  await page.getByRole('dialog', { name: 'Help de app te verbeteren' }).waitFor();
  await press(page, 'Toestaan', 'Ontdek dienstencheques');
  await until(
    () => requests('GET /web/app/themas/u-en-uw-gezin/dienstencheques').length > 0,
    'the page loads',
  );
  await page.waitForFunction(() => window.phone.events.length > 0);
});
