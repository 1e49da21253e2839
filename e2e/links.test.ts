import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, settings, startApp } from './harness.ts';
import { button } from './helpers.ts';

const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });

/** Closes the app, and opens it again with a link, a message, a notification or a file. */
async function restartWith(page: Page, start: Parameters<Window['phone']['startWith']>[0]) {
  await page.evaluate((given) => window.phone.startWith(given), start);
  await page.reload();
}

test('links open their page while the app runs, with a way back', async () => {
  expectErrors(/404/);
  const page = await startApp();
  const web = new URL('/web', page.url()).href;
  const links = [
    ['mijncivalto://recycling', 'Afvalkalender'],
    ['mijncivalto://profiel/notificaties', 'Notificaties'],
    [`${web}/aanvragen`, 'Lopende zaken'],
    [`${web}/api/attesten`, 'Attest opvragen'],
    [`${web}/open/parkeerkaart`, 'Aanvraag of aangifte doen'],
    [`${web}/open/onbekend`, 'Die pagina vinden we niet terug'],
  ] as const;
  for (const [link, title] of links) {
    await page.evaluate((url) => window.phone.openLink(url), link);
    await heading(page, title).waitFor();
  }
  await button(page, 'Terug naar startscherm').tap();
  await heading(page, 'Welkom').waitFor();

  await page.evaluate(() => window.phone.push({ data: { url: 'mijncivalto://aanvragen' } }));
  await heading(page, 'Lopende zaken').waitFor();
  await button(page, /^Terug/).tap();
  await heading(page, 'Welkom').waitFor();
  assert.equal(new URL(page.url()).pathname, '/');
});

test('a link leaves no sign-in sheet over the page that it opens', async () => {
  const page = await startApp();
  await button(page, /^Brievenbus/).tap();
  await page.getByText('Andere opties').first().tap();
  await page.getByRole('dialog').waitFor();
  await page.evaluate(() => window.phone.openLink('mijncivalto://aanvragen'));
  await heading(page, 'Lopende zaken').waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('the launch intent decides the first screen, and back leads into the app', async () => {
  const page = await startApp({ citizen: 'anna' });
  await button(page, /^Brievenbus, \d nieuwe berichten$/).waitFor();
  assert.notEqual(await page.evaluate(() => window.phone.badge), 0);

  const url = 'mijncivalto://recycling';
  await restartWith(page, { notification: { body: 'Morgen: papier', data: { url } } });
  await heading(page, 'Afvalkalender').waitFor();
  await restartWith(page, { push: { data: { url: 'mijncivalto://brievenbus' } } });
  await heading(page, 'Brievenbus').waitFor();
  await restartWith(page, {
    share: { url: new URL('/web/documents/brief.pdf', page.url()).href, fileName: 'brief' },
  });
  await heading(page, 'brief').waitFor();
  await restartWith(page, { link: 'mijncivalto://profiel/koppelingen' });
  await button(page, /^Terug/).tap();
  await heading(page, 'Anna Peeters').waitFor();
});

test('a slow link does not cover what was opened after it, also when it starts the app', async () => {
  const page = await startApp();
  const slowLink = new URL('/web/api/attesten', page.url()).href;
  settings({ delay: { 'GET /web/api/{path...}': 1500 } });
  const openWallet = async () => {
    const answer = page.waitForResponse(/attesten$/);
    await page.evaluate(() => window.phone.push({ data: { url: 'mijncivalto://wallet' } }));
    await heading(page, 'Wallet').waitFor();
    await answer;
    await page.getByRole('status').waitFor({ state: 'detached' });
    await heading(page, 'Wallet').waitFor();
  };

  await page.evaluate((url) => window.phone.openLink(url), slowLink);
  await openWallet();
  await restartWith(page, { link: slowLink });
  await page.getByRole('status').waitFor();
  await openWallet();
});

test('the link in a tenant message can be followed', async () => {
  const page = await startApp({ messages: ['info'] });
  await button(page, 'Bekijk de contactgegevens').tap();
  await button(page, /^Terug/).waitFor();
  assert.equal(await button(page, 'Bekijk de contactgegevens').count(), 0);
});

test('the maintenance gate covers the app, and the end-of-life gate takes precedence', async () => {
  const closed = await startApp({ messages: ['maintenance', 'info'] });
  await closed.getByRole('dialog').waitFor();
  await closed.keyboard.press('Escape');
  await heading(closed, 'Tijdelijke onbeschikbaarheid').waitFor();
  await expectAccessible(closed);

  const replaced = await startApp({ messages: ['maintenance', 'end_of_life'] });
  await replaced.getByRole('link', { name: 'Download de app' }).tap();
  const opened = await replaced.evaluate(() => window.phone.opened);
  assert.deepEqual(opened, ['https://www.example.org/app']);
});
