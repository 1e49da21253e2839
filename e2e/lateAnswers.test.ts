import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';

import type { Page } from 'playwright-core';

import { picture } from '../src/platform/simulated/samples.ts';
import { expectErrors, settings, startApp } from './harness.ts';
import { byRole, holdBack, openLink, openScreen, press, see, untilOpen, useItsme } from './helpers.ts';

const tapInPage = (page: Page, text: string) =>
  page.locator('iframe').filter({ visible: true }).contentFrame().getByText(text, { exact: true }).tap();

/** From the first slide of the introduction. */
async function toSignIn(page: Page) {
  await press(page, 'Volgende');
  await see(page, 'Weten, doen en beleven');
  await press(page, 'Volgende', 'Aanmelden');
}

async function restart(page: Page) {
  await page.reload();
  await page.waitForFunction(() => window.appNavigation?.isReady());
}

type Case = {
  /** The path of the slow call. */
  path: string;
  start?: Parameters<typeof startApp>[0];
  /** What comes before the slow call. */
  prepare?: (page: Page) => Promise<unknown>;
  /** The press, link or start that makes the slow call. */
  begin: (page: Page) => Promise<unknown>;
};

/** Everything that waits for a response and then opens something. A new flow adds a line. */
const cases: Record<string, Case> = {
  'a linked message': {
    path: '/notifications/reispas',
    begin: (page) => openLink(page, 'brievenbus/notifications', { id: 'reispas' }),
  },
  'an unknown document': {
    path: '/ebox/onbekend',
    begin: (page) => openScreen(page, 'ebox-detail', { id: 'onbekend' }),
  },
  'a message that opens in the browser': {
    path: '/authorization/sso-token',
    prepare: (page) => press(page, /^Brievenbus/),
    begin: (page) => byRole(page, 'link', /Welkom/).tap(),
  },
  'a download in a web page': {
    path: '/web/uittreksel',
    prepare: (page) => openLink(page, 'webview', { url: new URL('/web/app/uw-gezin', page.url()).href }),
    begin: (page) => tapInPage(page, 'Uittreksel downloaden'),
  },
  "a library's page": {
    path: '/culture-connect/redirect',
    start: { libraryConnected: true },
    prepare: async (page) => {
      await press(page, /Mijn bibliotheek/i);
      await byRole(page, 'link', 'Uitleningen, 3').waitFor();
    },
    begin: (page) => byRole(page, 'link', 'Uitleningen, 3').tap(),
  },
  "a theme's page": {
    path: '/lumex/themes',
    start: {
      state: { wallet: { hasCompletedFirstUse: true, hasEnabledBiometrics: 'enabled' } },
      answers: { unlock: 'passed' },
    },
    prepare: (page) => press(page, /^Wallet/i, 'Wallet ontgrendelen', 'Bewerken'),
    begin: async (page) => {
      // Home has already loaded the themes.
      await page.evaluate(() => window.clearRequestCache());
      await press(page, 'COVID-19 vaccinatiecertificaat');
    },
  },
  'the sign-in page': {
    path: '/authorization/authorizationUrl',
    start: { citizen: undefined },
    prepare: (page) => press(page, /^Brievenbus/),
    begin: (page) => press(page, /itsme/),
  },
  'a failed sign-in': {
    path: '/authorization/authorizationUrl',
    start: { citizen: undefined, isOnboarded: false, fail: { 'POST /authorization/authorizationUrl': 500 } },
    prepare: (page) => toSignIn(page),
    begin: (page) => press(page, /itsme/),
  },
  'the offer of service vouchers': {
    path: '/flags/ofrep/v1/evaluate/flags',
    start: { state: { app: { seenModals: ['userData'] } } },
    prepare: async () => settings({ flags: { 'cvt-dienstencheques': true } }),
    begin: restart,
  },
  "the tenant's new record": {
    path: '/tenant-config/korvaal',
    prepare: async () =>
      settings({
        fail: { 'GET /tenant-config/korvaal': { body: { id: 'korvaal', name: 'Nieuw-Korvaal' } } },
      }),
    begin: restart,
  },
};

/** Changes when the app has opened or closed anything, or has restarted. */
const situation = (page: Page) =>
  page.evaluate(() => ({
    screen: window.appNavigation.getCurrentRoute()?.key,
    dialogs: document.querySelectorAll('[role=dialog]').length,
    openedOutside: window.phone.opened,
    startedAt: performance.timeOrigin,
  }));

for (const [name, { path, start, prepare, begin }] of Object.entries(cases)) {
  test(`${name} that comes late leaves a report in progress alone`, async () => {
    expectErrors(/404|500|Signing in failed/);
    const page = await startApp({ citizen: 'anna', ...start });
    await prepare?.(page);
    const { untilCalled, goOn } = await holdBack(page, path);
    const answer = page.waitForResponse((response) => new URL(response.url()).pathname.endsWith(path));
    await begin(page);
    await untilCalled();

    await openScreen(page, 'reports');
    await untilOpen(page, 'report-main-category');
    // A sheet of the screen below slides away.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    const before = await situation(page);
    await goOn();
    await answer;
    await wait(500);
    assert.deepEqual(await situation(page), before);
  });
}

const isOpen = (page: Page, screen: string) =>
  page.evaluate((name) => window.appNavigation.getCurrentRoute()?.name === name, screen);

test('a message from before the sign-in waits until the report is closed', async () => {
  const page = await startApp({
    reportConfiguration: {
      contactType: ['authenticated'],
      requiredContactProperties: [],
      requiredRootProperties: [],
    },
  });
  await openLink(page, 'brievenbus/notifications', { id: 'reispas' });
  await untilOpen(page, 'inbox-overview');
  await openScreen(page, 'reports');
  await press(page, 'Iets anders Aanmelden verplicht');
  const message = page.waitForResponse(/notifications\/reispas$/);
  await useItsme(page, 'Aanmelden', 'Anna');
  await untilOpen(page, 'report-detail');
  await message;
  await wait(500);
  assert.ok(await isOpen(page, 'report-detail'));

  await press(page, 'Annuleren', 'Melding annuleren');
  await untilOpen(page, 'inbox-detail');
});

test('a linked message that was opened by hand meanwhile does not open again', async () => {
  const page = await startApp({ citizen: 'anna' });
  await press(page, /^Brievenbus/);
  await byRole(page, 'button', /reispas ligt klaar/).waitFor();
  await press(page, 'Overzicht');
  const message = await holdBack(page, '/notifications/reispas');
  await openLink(page, 'brievenbus/notifications', { id: 'reispas' });
  await message.untilCalled();
  await press(page, /reispas ligt klaar/);
  await untilOpen(page, 'inbox-detail');
  await message.goOn();
  await wait(500);
  await page.evaluate(() => window.appNavigation.goBack());
  await wait(500);
  assert.ok(await isOpen(page, 'inbox-overview'));
});

/** Keeps the phone's files busy until the returned function is called. */
async function blockFiles(page: Page) {
  await page.evaluate(() => {
    const opening = indexedDB.open('phone');
    opening.onsuccess = () => {
      const files = opening.result.transaction('files', 'readwrite').objectStore('files');
      const goOn = () => {
        if (!sessionStorage.areFilesFree) files.count().onsuccess = goOn;
      };
      goOn();
    };
  });
  return () => page.evaluate(() => void (sessionStorage.areFilesFree = 'true'));
}

test('a document that is saved late leaves the report alone, and the wallet is ready afterwards', async () => {
  const page = await startApp();
  const path = '/phone/cache/brief.jpg';
  await page.evaluate(([path, url]) => window.phone.putFile(path, url), [path, picture.uri] as const);
  const params = { path, title: 'Brief', walletDir: 'documents', cardType: 'other' };
  await openScreen(page, 'wallet', { screen: 'wallet-media', initial: false, params });
  await see(page, 'Document toevoegen');
  const freeFiles = await blockFiles(page);
  await press(page, 'Document toevoegen');
  await openScreen(page, 'reports');
  await untilOpen(page, 'report-main-category');
  await freeFiles();
  await see(page, 'Uw document is toegevoegd');
  await wait(500);
  assert.ok(await isOpen(page, 'report-main-category'));
  await page.evaluate(() => window.appNavigation.goBack());
  await untilOpen(page, 'wallet-overview');
});

test('a sign-in that fails after a later one has succeeded changes nothing', async () => {
  expectErrors(/500/);
  const page = await startApp({ isOnboarded: false });
  await toSignIn(page);
  const first = await holdBack(page, '/authorization/authorizationUrl', 1);
  await press(page, /itsme/);
  await first.untilCalled();
  await page.keyboard.press('Escape');
  await press(page, 'Aanmelden', 'Toon andere opties');
  const [service] = await Promise.all([page.waitForEvent('popup'), press(page, /via mobiele app/)]);
  await service.getByRole('button', { name: 'Aanmelden' }).click();
  await untilOpen(page, 'address-check-entry');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  const before = await situation(page);
  settings({ fail: { 'POST /authorization/authorizationUrl': 500 } });
  const failure = page.waitForResponse((response) => response.status() === 500);
  await first.goOn();
  await failure;
  await wait(500);
  assert.deepEqual(await situation(page), before);
  await press(page, 'Verder zonder adres');
  await byRole(page, 'switch', /eBox/).waitFor();
  assert.equal(await byRole(page, 'switch', /eBox.*Vereist aanmelden/).count(), 0);
});
