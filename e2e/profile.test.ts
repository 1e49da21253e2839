import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const text = (page: Page, content: string) => page.getByText(content).filter({ visible: true }).first();
const toggle = (page: Page, checked: boolean) => page.getByRole('switch', { checked });
const lastOpened = (page: Page) => page.evaluate(() => window.phone.opened.at(-1));
const goBack = (page: Page) => page.evaluate(() => window.appNavigation.goBack());
const untilOpen = (page: Page, screen: string) =>
  page.waitForFunction((name) => window.appNavigation.getCurrentRoute()?.name === name, screen);

async function openProfile(...start: Parameters<typeof startApp>) {
  const page = await startApp(...start);
  await button(page, 'Profiel').tap();
  return page;
}

test('the regional edition offers the local app until the address is deleted', async () => {
  const page = await openProfile({ tenant: 'kestria', citizen: 'anna', hasAddress: true });
  await heading(page, 'Anna').waitFor();
  await button(page, 'Download de lokale App').tap();
  await until(async () => /^(market|itms-apps):/.test((await lastOpened(page)) ?? ''), 'the store opens');
  assert.equal(await page.getByRole('button', { name: 'Afspraken' }).count(), 0);

  await button(page, /^Adres$/).tap();
  await button(page, 'Adres verwijderen').tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Verwijderen' }).click();
  await text(page, 'U hebt nog geen adres toegevoegd').waitFor();
  await goBack(page);
  await heading(page, 'Anna').waitFor();
  assert.equal(await page.getByRole('button', { name: 'Download de lokale App' }).count(), 0);
});

test("the wallet's lock changes only after the phone's prompt", async () => {
  const page = await openProfile({
    state: { wallet: { hasCompletedFirstUse: true, hasEnabledBiometrics: 'enabled' } },
    answers: { biometry: 'FaceID', alert: 'Face ID uitschakelen', unlock: 'cancelled' },
  });
  await button(page, /^Beveiliging wallet/).tap();
  await toggle(page, true).tap();
  await page.waitForFunction(() => window.phone.unlockPrompts.length === 1);

  await page.evaluate(() => (window.phone.answers.unlock = 'passed'));
  await toggle(page, true).tap();
  await text(page, 'U hebt Face ID gedeactiveerd.').waitFor();
  await toggle(page, false).tap();
  await text(page, 'U hebt Face ID geactiveerd.').waitFor();
  await toggle(page, true).waitFor();
});

test('usage data is collected only while the citizen consents', async () => {
  const page = await openProfile({ tenant: 'lindemeer' });
  const eventCount = () => page.evaluate(() => window.phone.events.length);
  const reopen = async () => {
    await goBack(page);
    await button(page, 'Help de app te verbeteren').tap();
  };
  await button(page, 'Help de app te verbeteren').tap();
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

test('unlinking the eBox can be retried and needs no response body; a failed linking is shown', async () => {
  expectErrors(/500/);
  const page = await openProfile({ citizen: 'anna', fail: { 'POST /ebox/revoke': 500 } });
  await button(page, 'Gekoppelde toepassingen').tap();
  await button(page, /^eBox$/).tap();
  await button(page, 'eBox koppeling verbreken').tap();
  await button(page, /^Koppeling verbreken/).tap();
  await text(page, 'Er ging iets mis tijdens het verbreken').waitFor();
  await expectAccessible(page);
  await button(page, 'Annuleren').tap();

  await button(page, 'eBox koppeling verbreken').tap();
  await button(page, /^Koppeling verbreken/).tap();
  await button(page, 'Probeer opnieuw').waitFor();
  await page.route('**/ebox/revoke', (route) => route.fulfill({ status: 204 }));
  await button(page, 'Probeer opnieuw').tap();
  await text(page, 'De koppeling met uw eBox is verbroken.').waitFor();
  await button(page, 'Sluiten').tap();

  settings({ fail: { '*': 500 } });
  await button(page, 'eBox activeren').tap();
  await text(page, 'Er liep iets mis.').waitFor();
});

test('the connections lead to the eBox documents, to a renewal and to the library', async () => {
  expectErrors(/40\d/);
  const page = await openProfile({ citizen: 'anna', libraryConnected: true });
  await button(page, 'Gekoppelde toepassingen').tap();
  await page
    .getByRole('button', { name: 'Mijn bibliotheek-profiel' })
    .getByText('Gekoppeld')
    .first()
    .waitFor();
  await button(page, 'Mijn bibliotheek-profiel').tap();
  await untilOpen(page, 'library-memberships');
  await goBack(page);
  await button(page, /^eBox$/).tap();
  await button(page, 'Naar uw eBox documenten').tap();
  await button(page, /Factuur buitenschoolse opvang/).waitFor();

  settings({ eboxNeedsRenewal: true });
  await button(page, 'Profiel').tap();
  await button(page, 'Gekoppelde toepassingen').tap();
  await button(page, /^eBox$/).tap();
  await button(page, 'eBox koppeling vernieuwen').waitFor();
});
