import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { button, openLink, see } from './helpers.ts';

const connectButton = (page: Page) => button(page, 'Mijn Bibliotheek-profiel koppelen');
const backLabel = 'Gekoppelde toepassingen';

async function openFromProfile(page: Page, screen: string, targetRoute?: string) {
  const params = {
    screen: 'library',
    initial: false,
    params: { screen, params: { backLabel, targetRoute } },
  };
  await page.evaluate(
    (params) => window.appNavigation.navigate('user', { screen: 'profile', params }),
    params,
  );
}

async function startConnecting(page: Page) {
  const [browser] = await Promise.all([page.context().waitForEvent('page'), connectButton(page).tap()]);
  return browser;
}

async function connect(page: Page) {
  await button(await startConnecting(page), 'Koppelen').click();
}

test('from home a citizen connects, in spite of a forged link, and sees each card', async () => {
  const page = await startApp({ citizen: 'anna' });
  await button(page, /Mijn bibliotheek/i).tap();
  await connectButton(page).waitFor();
  await openLink(
    page,
    'library/redirect?oauth_token=old&oauth_verifier=old&redirectUrl=https://evil.example&targetRoute=debug',
  );
  await connect(page);

  await page.getByRole('link', { name: 'Uitleningen, 3' }).tap();
  assert.deepEqual(requests('POST /culture-connect/login-url')[0]?.body, {
    redirectUrl: 'mijncivalto://library/redirect',
  });
  assert.equal(requests('POST /culture-connect/exchange').length, 1);
  await until(
    async () => (await page.evaluate(() => window.phone.opened)).at(-1)?.endsWith('/uitgeleend'),
    'the loans page opens',
  );
  await see(page, 'U hebt nog een openstaand bedrag van 2.5 euro.');

  await button(page, /^Bibliotheek Korvaal, Lotte/).press('Enter');
  await see(page, 'In afwachting van bevestiging');
  await page.getByRole('link', { name: 'Uitleningen, 0' }).waitFor();
  await expectAccessible(page);
});

test('from the profile a refused return can be retried, and leads to the memberships', async () => {
  expectErrors(/400/);
  const page = await startApp({ citizen: 'anna' });
  await openFromProfile(page, 'library-not-connected', 'library-memberships');
  await (await startConnecting(page)).close();
  await openLink(page, 'profile/connections/library/redirect?oauth_token=a&oauth_verifier=b');
  await button(page, 'Probeer het opnieuw').tap();
  await connect(page);

  await button(page, 'verbreek de koppeling').waitFor();
  await see(page, backLabel);
  await button(page, /99000000000301/).tap();
  await see(page, 'Uw lidmaatschap is geblokkeerd');
  await page.getByRole('link', { name: 'Uitleningen, 2' }).waitFor();
});

test('a citizen who is already connected signs in and lands on the page they wanted', async () => {
  const page = await startApp({ libraryConnected: true });
  await openFromProfile(page, 'library-not-connected', 'library-memberships');
  const [signIn] = await Promise.all([page.waitForEvent('popup'), button(page, /itsme/).tap()]);
  await button(signIn, 'Aanmelden').click();
  await button(page, 'verbreek de koppeling').waitFor();
});

test('a failed disconnect says so and keeps the link; the next one removes it', async () => {
  expectErrors(/500/);
  const page = await startApp({
    citizen: 'anna',
    libraryConnected: true,
    fail: { 'DELETE /culture-connect/token': 500 },
  });
  async function disconnect() {
    await openFromProfile(page, 'library-not-connected', 'library-memberships');
    await button(page, 'verbreek de koppeling').tap();
    await button(page, 'Koppeling verbreken').tap();
    await page.waitForFunction(() => window.appNavigation.getCurrentRoute()?.name === 'profile-overview');
  }
  await disconnect();
  await see(page, 'Er liep iets mis. Probeer even opnieuw');

  settings({ fail: null });
  await disconnect();
  await openFromProfile(page, 'library-memberships');
  await connectButton(page).waitFor();
});

test('failed requests offer a retry and never read as "0 loans"', async () => {
  expectErrors(/500/);
  const activities = { 'GET /culture-connect/accounts/{id}/activities': 500 };
  const page = await startApp({
    citizen: 'anna',
    libraryConnected: true,
    fail: { 'GET /culture-connect/accounts': 500, ...activities },
  });
  await button(page, /Mijn bibliotheek/i).tap();
  await see(page, 'Er ging iets mis tijdens het ophalen van uw gegevens');
  settings({ fail: { 'GET /culture-connect/accounts': false } });
  await button(page, 'Probeer het opnieuw').tap();

  const retry = page.getByRole('alert').getByRole('button', { name: /opnieuw/ });
  await retry.waitFor();
  assert.equal(await page.getByRole('link', { name: /Uitleningen/ }).count(), 0);
  settings({
    fail: { 'GET /culture-connect/accounts/{id}/activities': false, 'POST /culture-connect/redirect': 500 },
  });
  await retry.tap();
  await page.getByRole('link', { name: 'Reserveringen, 1' }).tap();
  await see(page, 'Er liep iets mis');
});
