import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';

const seen = (page: Page, role: Parameters<Page['getByRole']>[0], name: string | RegExp) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });
const heading = (page: Page, name: string | RegExp) => seen(page, 'heading', name).first().waitFor();
const isOn = (page: Page, name: RegExp) => page.getByRole('switch', { name, checked: true }).waitFor();
const opened = (page: Page) => page.evaluate(() => window.phone.opened);
const withVouchers = { flags: { 'cvt-dienstencheques': true } };

async function tap(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await seen(page, 'button', name).tap();
}

async function toLastSlide(page: Page) {
  await tap(page, 'Volgende');
  await heading(page, 'Weten, doen en beleven');
  await tap(page, 'Volgende');
  await heading(page, 'Persoonlijk en op maat');
}

async function useItsme(page: Page, button: string, citizen?: string) {
  const [service] = await Promise.all([page.waitForEvent('popup'), tap(page, /itsme/)]);
  if (citizen) await service.getByRole('radio', { name: citizen }).check();
  await service.getByRole('button', { name: button }).click();
}

async function enterAddress(page: Page, searches: Record<string, [search: string, result: string]>) {
  for (const [name, [search, result]] of Object.entries(searches)) {
    await page.getByRole('searchbox', { name }).fill(search);
    await tap(page, result);
  }
  await tap(page, 'Volgende');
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
  await tap(page, 'Aanmelden');
  await useItsme(page, 'Aanmelden', 'Anna');
  await tap(page, 'Adres toevoegen');
  await enterAddress(page, { Postcode: ['9997', '9997 - Lindemeer'], ...house });

  await page.getByText('Lindemeer heeft een eigen app').waitFor();
  await tap(page, 'Downloaden');
  await until(
    async () => /^https:.*(id1000000004|lindemeer)/.test((await opened(page)).at(-1)!),
    'the store is open',
  );
  await page.bringToFront();
  await tap(page, 'Volgende');

  await seen(page, 'switch', /eBox/).tap();
  await isOn(page, /eBox/);
  await tap(page, 'Keuze bevestigen', 'Toestaan', 'Ontdek dienstencheques');
  await until(
    () => requests('GET /web/app/themas/u-en-uw-gezin/dienstencheques').length > 0,
    'the page loads',
  );
  await tap(page, /^Sluiten/);
  await heading(page, /Anna$/);
});

test('after skipping the slides, each switch asks for what it needs, and a reminder must be chosen', async () => {
  const page = await startApp({ isOnboarded: false, answers: { alert: 'Open instellingen' } });
  await tap(page, 'Overslaan');
  await seen(page, 'switch', /Afvalophaling.*Vereist adres/).waitFor();
  await page.evaluate(() => (window.phone.answers.notificationPermission = 'denied'));
  await seen(page, 'switch', /Afvalophaling/).tap();
  await page.waitForFunction(() => window.phone.opened.includes('app-settings:'));

  await page.evaluate(() => {
    window.phone.setPermission('notification', 'granted');
    window.phone.answers.alert = undefined;
  });
  await seen(page, 'switch', /Afvalophaling/).tap();
  await enterAddress(page, house);
  await isOn(page, /Afvalophaling/);

  await seen(page, 'switch', /eBox.*Vereist aanmelden om te activeren/).tap();
  await useItsme(page, 'Aanmelden', 'Anna');
  await isOn(page, /eBox/);

  await seen(page, 'switch', 'De dag voordien').tap();
  await tap(page, 'Keuze bevestigen', 'Oké');
  await seen(page, 'switch', 'De dag zelf').tap();
  await page.locator('input[type=time]').fill('06:15');
  await page.waitForFunction(() =>
    window.phone.notifications.some(({ date }) => new Date(date).getMinutes() === 15),
  );
  await expectAccessible(page);
  await tap(page, 'Keuze bevestigen', 'Niet toestaan');
  await heading(page, /Anna$/);
});

test('a failed look-up of the local app stays on the address page; a municipal edition never offers one', async () => {
  expectErrors(/500/);
  const lookUp = 'GET /tenant-config/app/{postalCode}';
  const page = await startApp({ isOnboarded: false, fail: { [lookUp]: 500 } });
  await toLastSlide(page);
  await tap(page, 'Verdergaan zonder aanmelden', 'Adres toevoegen');
  await enterAddress(page, house);
  await until(() => requests('GET /tenant-config/app/9995').length > 0, 'the look-up is sent');
  await page.locator('button[aria-busy=true]').waitFor({ state: 'detached' });
  settings({ fail: { [lookUp]: null } });

  // The form still holds the stored address.
  await tap(page, 'Adres toevoegen', 'Volgende');
  await heading(page, 'Meteen op de hoogte met push meldingen');
});

test('after two failed sign-ins the consent comes next, and a refusal keeps analytics silent', async () => {
  expectErrors(/Signing in failed/);
  const page = await startApp({ isOnboarded: false, tenant: 'lindemeer', ...withVouchers });
  await page.evaluate(() => window.phone.setScreenReader(true));
  await toLastSlide(page);
  await tap(page, 'Aanmelden');
  await useItsme(page, 'Annuleren');
  await tap(page, 'Meld u opnieuw aan');
  await useItsme(page, 'Annuleren');
  await tap(page, 'Verdergaan zonder aanmelden');
  await seen(page, 'link', 'privacybeleid').waitFor();
  await tap(page, 'Niet toestaan', 'Sluiten');
  await heading(page, 'Welkom');
  assert.deepEqual(await page.evaluate(() => window.phone.events), []);
});

test('an earlier user gets the consent and the vouchers as gates', async () => {
  const state = { app: { seenModals: [] } };
  const page = await startApp({ citizen: 'anna', tenant: 'lindemeer', ...withVouchers, state });
  await tap(page, 'Toestaan', 'Ontdek dienstencheques');
  await until(
    () => requests('GET /web/app/themas/u-en-uw-gezin/dienstencheques').length > 0,
    'the page loads',
  );
  await page.waitForFunction(() => window.phone.events.length > 0);
});
