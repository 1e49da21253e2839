import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { topButton } from './helpers.ts';

const offline = { isConnected: false, isInternetReachable: false };
const setNetwork = (page: Page, state: typeof offline | null) =>
  page.evaluate((state) => window.phone.setNetwork(state), state);

/** A response that an earlier run has stored. */
const stored = (endpointName: string, arg: string | undefined, data: unknown) => ({
  api: {
    queries: {
      [`${endpointName}(${JSON.stringify(arg)})`]: {
        status: 'fulfilled',
        endpointName,
        originalArgs: arg,
        fulfilledTimeStamp: Date.now() - 24 * 60 * 60 * 1000,
        data,
      },
    } as never,
  },
});

async function appVersion() {
  await startApp();
  await until(() => requests('GET /tenant-config/messages').length, 'the messages are requested');
  return requests('GET /tenant-config/messages')[0]!.query.appVersion!;
}

for (const body of [[null], null, {}]) {
  test(`the app works while every call answers ${JSON.stringify(body)}`, async () => {
    const page = await startApp({ citizen: 'anna', fail: { '*': { status: 200, body } } });
    await topButton(page, 'Afvalkalender').waitFor();
    await until(() => requests('GET /notifications/count').length, 'the app has asked');
    settings({ fail: null });
    await page.reload();
    await topButton(page, /^Brievenbus, \d+ nieuwe berichten$/).waitFor();
  });
}

test('a screen that throws leaves the tabs working', async () => {
  expectErrors(/TypeError/);
  const page = await startApp({
    state: stored('lumexThemes', undefined, [null]),
    fail: { 'GET /lumex/themes': 'never' },
  });
  await topButton(page, 'Probeer opnieuw').waitFor();
  await page.getByText('Er is een onverwachte fout opgetreden').first().waitFor();
  await expectAccessible(page);
  await topButton(page, 'Profiel').tap();
  await topButton(page, 'Aanmelden').waitFor();
});

test('a stored response that breaks the whole app is gone at the retry', async () => {
  expectErrors(/TypeError/);
  const page = await startApp({ state: stored('tenantMessages', await appVersion(), [null]) });
  await topButton(page, 'Probeer opnieuw').tap();
  await topButton(page, 'Afvalkalender').waitFor();
});

test('a stored maintenance that has ended locks nothing; a current one lifts when the network returns', async () => {
  const ended = [{ id: '1', type: 'maintenance', message: '', to: '2020-01-01T10:00:00Z' }];
  const state = stored('tenantMessages', await appVersion(), ended);
  const unlocked = await startApp({ state, fail: { 'GET /tenant-config/messages': 'never' } });
  await topButton(unlocked, 'Profiel').tap();
  await topButton(unlocked, 'Aanmelden').tap({ trial: true });

  const page = await startApp({ fail: null as never, messages: ['maintenance'] });
  await page.getByRole('dialog').waitFor();
  await setNetwork(page, offline);
  settings({ messages: [] });
  await setNetwork(page, null);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('a cold start with an expired token renews it before any personal request', async () => {
  const page = await startApp({
    citizen: 'anna',
    state: { user: { auth: { accessToken: 'expired', expiresAt: 1 } } },
    delay: { 'POST /authorization/refresh': 500 },
  });
  await topButton(page, /^Brievenbus, \d+ nieuwe berichten$/).waitFor();
  assert.equal(requests('GET /notifications/count').length, 1);
  assert.equal(requests('POST /authorization/refresh').length, 1);
});

test('flags that failed to load are requested again when the network returns', async () => {
  const page = await startApp({ flags: { 'cvt-toelatingen': false } });
  await page.route('**/flags/**', (route) => route.fulfill({ status: 500 }), { times: 1 });
  expectErrors(/500|OFREP|nexpected/);
  settings({ flags: { 'cvt-toelatingen': true } });
  await page.reload();
  await topButton(page, 'Mobiliteit').waitFor();
  assert.equal(await page.getByText('Toelatingen').count(), 0);
  await setNetwork(page, offline);
  await setNetwork(page, null);
  await topButton(page, /Toelatingen/).waitFor();
});

test('a picture that failed without network loads once it returns', async () => {
  const page = await startApp();
  expectErrors(/ERR_INTERNET_DISCONNECTED/);
  await page.route('**/pictures/cycling.svg', (route) => route.abort('internetdisconnected'));
  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/cycling.svg'));
  await page.reload();
  await failed;
  await setNetwork(page, offline);
  await page.unrouteAll();
  await setNetwork(page, null);
  await page.waitForFunction(() =>
    [...document.images].some((image) => image.src.endsWith('/cycling.svg') && image.naturalWidth),
  );
});
