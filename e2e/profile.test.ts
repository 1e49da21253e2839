import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, setTime, settings, startApp, until } from './harness.ts';
import { press, see, shown, topButton, untilOpen, useItsme } from './helpers.ts';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const toggle = (page: Page, checked: boolean) => page.getByRole('switch', { checked });
const lastOpened = (page: Page) => page.evaluate(() => window.phone.opened.at(-1));
const goBack = (page: Page) => page.evaluate(() => window.appNavigation.goBack());

async function openProfile(...start: Parameters<typeof startApp>) {
  const page = await startApp(...start);
  await topButton(page, 'Profiel').tap();
  return page;
}

test('the regional edition offers the local app until the address is deleted', async () => {
  const page = await openProfile({ tenant: 'kestria', citizen: 'anna', hasAddress: true });
  await heading(page, 'Anna').waitFor();
  await topButton(page, 'Download de lokale App').tap();
  await until(async () => /^(market|itms-apps):/.test((await lastOpened(page)) ?? ''), 'the store opens');
  assert.equal(await page.getByRole('button', { name: 'Afspraken' }).count(), 0);

  await topButton(page, /^Adres$/).tap();
  await topButton(page, 'Adres verwijderen').tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Verwijderen' }).click();
  await see(page, 'U hebt nog geen adres toegevoegd');
  await goBack(page);
  await heading(page, 'Anna').waitFor();
  assert.equal(await page.getByRole('button', { name: 'Download de lokale App' }).count(), 0);
});

test("the wallet's lock changes only after the phone's prompt", async () => {
  const page = await openProfile({
    state: { wallet: { hasCompletedFirstUse: true, hasEnabledBiometrics: 'enabled' } },
    answers: { biometry: 'FaceID', alert: 'Face ID uitschakelen', unlock: 'cancelled' },
  });
  await topButton(page, /^Beveiliging wallet/).tap();
  await toggle(page, true).tap();
  await page.waitForFunction(() => window.phone.unlockPrompts.length === 1);

  await page.evaluate(() => (window.phone.answers.unlock = 'passed'));
  await toggle(page, true).tap();
  await see(page, 'U hebt Face ID gedeactiveerd.');
  await toggle(page, false).tap();
  await see(page, 'U hebt Face ID geactiveerd.');
  await toggle(page, true).waitFor();
});

test('usage data is collected only while the citizen consents', async () => {
  const page = await openProfile({ tenant: 'lindemeer' });
  const eventCount = () => page.evaluate(() => window.phone.events.length);
  const reopen = async () => {
    await goBack(page);
    await topButton(page, 'Help de app te verbeteren').tap();
  };
  await topButton(page, 'Help de app te verbeteren').tap();
  await toggle(page, false).waitFor();
  assert.equal(await eventCount(), 0);
  await toggle(page, false).tap();
  await reopen();
  await until(async () => (await eventCount()) === 2, 'both screen views are reported');

  await toggle(page, true).tap();
  await reopen();
  await toggle(page, false).waitFor();
  assert.equal(await eventCount(), 2);
});

test('the push switch registers the device, and closing the settings returns only to a tab', async () => {
  const page = await startApp({ citizen: 'anna', answers: { notificationPermission: 'granted' } });
  const open = (tab: string) =>
    page.evaluate((tab) => window.phone.openLink(`mijncivalto://profiel/notificaties?backToTab=${tab}`), tab);
  await open('inbox');
  await toggle(page, false).first().tap();
  await until(() => requests('POST /push-notifications/device').length, 'the device is registered');
  await goBack(page);
  await untilOpen(page, 'inbox-overview');

  await open('debug');
  await toggle(page, true).tap();
  await until(() => requests('POST /push-notifications/delete-device').length, 'the device is removed');
  await goBack(page);
  await untilOpen(page, 'profile-overview');
});

test('a session that ends while the notification settings are out of view only closes them', async () => {
  expectErrors(/refresh\.rejected/);
  const page = await startApp({ citizen: 'anna', now: '2026-03-09T10:00:00+01:00' });
  await page.evaluate(() => window.phone.openLink('mijncivalto://profiel/notificaties?backToTab=inbox'));
  await untilOpen(page, 'profile-notifications');
  await topButton(page, 'Overzicht').tap();
  await setTime(page, '2026-03-09T20:00:00+01:00');
  await page.clock.fastForward(10_000);
  await see(page, 'U bent automatisch afgemeld.');
  await untilOpen(page, 'main-overview');
  await topButton(page, 'Profiel').tap();
  await topButton(page, 'Aanmelden').waitFor();
});

test('unlinking the eBox can be retried and needs no response body; a failed linking is shown', async () => {
  expectErrors(/500/);
  const page = await openProfile({ citizen: 'anna', fail: { 'POST /ebox/revoke': 500 } });
  await topButton(page, 'Gekoppelde toepassingen').tap();
  await topButton(page, /^eBox$/).tap();
  await topButton(page, 'eBox koppeling verbreken').tap();
  await topButton(page, /^Koppeling verbreken/).tap();
  await see(page, 'Er ging iets mis tijdens het verbreken');
  await expectAccessible(page);
  await topButton(page, 'Annuleren').tap();

  await topButton(page, 'eBox koppeling verbreken').tap();
  await topButton(page, /^Koppeling verbreken/).tap();
  await topButton(page, 'Probeer opnieuw').waitFor();
  await page.route('**/ebox/revoke', (route) => route.fulfill({ status: 204 }));
  await topButton(page, 'Probeer opnieuw').tap();
  await see(page, 'De koppeling met uw eBox is verbroken.');
  await topButton(page, 'Sluiten').tap();

  settings({ fail: { '*': 500 } });
  await topButton(page, 'eBox activeren').tap();
  await see(page, 'Er liep iets mis.');
});

test('the connections lead to the eBox documents, to a renewal and to the library', async () => {
  expectErrors(/40\d/);
  const page = await openProfile({ citizen: 'anna', libraryConnected: true });
  await topButton(page, 'Gekoppelde toepassingen').tap();
  await page
    .getByRole('button', { name: 'Mijn bibliotheek-profiel' })
    .getByText('Gekoppeld')
    .first()
    .waitFor();
  await topButton(page, 'Mijn bibliotheek-profiel').tap();
  await untilOpen(page, 'library-memberships');
  await goBack(page);
  await topButton(page, /^eBox$/).tap();
  await topButton(page, 'Naar uw eBox documenten').tap();
  await topButton(page, /Factuur buitenschoolse opvang/).waitFor();

  settings({ eboxNeedsRenewal: true });
  await topButton(page, 'Profiel').tap();
  await topButton(page, 'Gekoppelde toepassingen').tap();
  await topButton(page, /^eBox$/).tap();
  await topButton(page, 'eBox koppeling vernieuwen').waitFor();
});

test('a failed sign-in is forgotten once another screen has signed the citizen in', async () => {
  expectErrors(/500|Signing in failed/);
  const page = await openProfile({ fail: { 'POST /authorization/authorizationUrl': 500 } });
  await press(page, 'Aanmelden', /itsme/);
  await see(page, 'Aanmelden mislukt');
  settings({ fail: { 'POST /authorization/authorizationUrl': false } });
  await press(page, /^Brievenbus/);
  await useItsme(page, 'Aanmelden', 'Anna');
  await press(page, 'Profiel');
  await heading(page, 'Anna').waitFor();
  assert.equal(await shown(page, 'Aanmelden mislukt').count(), 0);
});
