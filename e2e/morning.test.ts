import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { useItsme } from './helpers.ts';

const seen = (page: Page, role: Parameters<Page['getByRole']>[0], name: string | RegExp) =>
  page.getByRole(role, { name }).filter({ visible: true }).first();

test("a citizen's morning, from the first start to signing out", async () => {
  const page = await startApp({ isNew: true });
  for (const name of ['Overslaan', 'Keuze bevestigen', 'Niet toestaan'])
    await seen(page, 'button', name).tap();
  await seen(page, 'heading', 'Welkom').waitFor();
  await seen(page, 'button', 'Afvalkalender').waitFor();
  await seen(page, 'button', 'Mobiliteit').waitFor();

  await seen(page, 'button', 'Profiel').tap();
  await seen(page, 'button', 'Aanmelden').tap();
  await useItsme(page, 'Aanmelden', 'Anna');
  await seen(page, 'button', 'Afmelden').waitFor();
  await seen(page, 'button', /^Brievenbus, \d nieuwe berichten$/).waitFor();
  await seen(page, 'button', 'Overzicht').tap();
  await seen(page, 'heading', /^Goede.*, Anna$/).waitFor();

  // Offline, the loaded content stays.
  await page.evaluate(() => window.phone.setNetwork({ isConnected: false, isInternetReachable: false }));
  await page.getByText('Er is geen internetverbinding').first().waitFor();
  await seen(page, 'button', 'Mobiliteit').waitFor();
  await page.evaluate(() => window.phone.setNetwork(null));
  await page.getByText('Er is geen internetverbinding').first().waitFor({ state: 'detached' });

  await page.evaluate(() => window.phone.openLink('mijncivalto://aanvragen'));
  await seen(page, 'heading', 'Lopende zaken').waitFor();
  await seen(page, 'button', 'Profiel').tap();
  await seen(page, 'button', 'Afmelden').tap();
  await seen(page, 'button', 'Aanmelden').waitFor();
  await seen(page, 'button', 'Brievenbus').waitFor();
});

test('a cancelled sign-in can be retried from the same screen', async () => {
  expectErrors(/Signing in failed/);
  const page = await startApp();
  await seen(page, 'button', 'Brievenbus').tap();
  await seen(page, 'button', 'Aanmelden').tap();
  await useItsme(page, 'Annuleren');
  await seen(page, 'button', 'Meld u opnieuw aan').tap();
  await useItsme(page, 'Aanmelden', 'Jonas');
  await seen(page, 'button', /^Brievenbus, \d nieuwe berichten$/).waitFor();
  assert.equal(requests('GET /authorization/callback').length, 1);
});

test('back from the browser without an answer, nothing is loading, and the sign-in can still be finished', async () => {
  const page = await startApp();
  await seen(page, 'button', 'Brievenbus').tap();
  const itsme = seen(page, 'button', /itsme/);
  const [service] = await Promise.all([page.waitForEvent('popup'), itsme.tap()]);
  await page.evaluate(() => window.phone.setAppState('background'));
  assert.equal(await itsme.getAttribute('aria-busy'), 'true');
  await page.evaluate(() => window.phone.setAppState('active'));
  await itsme.and(page.locator('[aria-busy=false]')).waitFor();
  await service.getByRole('button', { name: 'Aanmelden' }).click();
  await seen(page, 'button', /^Brievenbus, \d nieuwe berichten$/).waitFor();
});

test('the demo edition switches to another tenant', async () => {
  const page = await startApp();
  await page.evaluate(() => window.phone.setBundleId('org.example.mijncivalto.demo'));
  await page.reload();
  await seen(page, 'button', 'Configuratie').press('Enter');
  await seen(page, 'radio', 'Kestria').tap();
  await Promise.all([page.waitForEvent('load'), seen(page, 'button', 'Opslaan').tap()]);
  await until(() => requests('GET /tenant-config/kestria').length > 1, 'the app has started as another');
  await seen(page, 'heading', 'Welkom').waitFor();
});

test('home stays usable while the backend fails, and recovers', async () => {
  expectErrors(/500/);
  const page = await startApp({ fail: { 'GET /lumex/themes': 500 } });
  await seen(page, 'button', 'Afvalkalender').waitFor();
  settings({ fail: { 'GET /lumex/themes': null } });
  await seen(page, 'button', 'Probeer opnieuw').tap();
  await seen(page, 'button', 'Mobiliteit').waitFor();
  await expectAccessible(page);
});
