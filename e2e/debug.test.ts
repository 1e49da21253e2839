import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, startApp, until } from './harness.ts';
import { topButton } from './helpers.ts';

const stored = (page: Page, key: string) =>
  page.evaluate((key) => localStorage.getItem(`default/${key}`), key);
const debug = { enabled: true, image: { maxWidth: 4000, maxHeight: 4000, quality: 0.3 } };

async function becomeTestBuild(page: Page) {
  await page.evaluate(() => window.phone.setBundleId('org.example.mijncivalto.beta'));
  await page.reload();
}

async function openDebugScreen(page: Page) {
  await topButton(page, 'Profiel').tap();
  await topButton(page, 'Debug Screen').tap();
}

async function startDebugging(start: Parameters<typeof startApp>[0] = {}) {
  const page = await startApp({ ...start, state: { app: { debug }, ...start.state } });
  await becomeTestBuild(page);
  await openDebugScreen(page);
  return page;
}

const restartWith = (page: Page, name: string) =>
  Promise.all([page.waitForEvent('load'), topButton(page, name).tap()]);

test('only a test build has the debug screen', async () => {
  const page = await startApp({ now: '2026-03-14T09:00:00+01:00' });
  async function holdVersion() {
    await topButton(page, 'Profiel').tap();
    const version = page.getByText(/^Versie /);
    // A scroll event that comes after the press would cancel it; `hover` then waits until the page is still.
    await version.scrollIntoViewIfNeeded();
    await version.hover();
    await page.mouse.down();
    await page.clock.runFor(5200);
    await page.mouse.up();
  }
  await holdVersion();
  assert.equal(await topButton(page, 'Debug Screen').count(), 0);
  await page.evaluate(() => window.appNavigation.navigate('debug'));
  await page.getByText('Er liep iets mis').first().waitFor();

  await becomeTestBuild(page);
  await holdVersion();
  await topButton(page, 'Debug Screen').tap();
  await topButton(page, 'Reset to default').waitFor();
});

test('overrides survive a restart, and the reset to default keeps only the web URL', async () => {
  const page = await startDebugging();
  await topButton(page, 'Image quality').tap();
  await page.getByRole('textbox', { name: 'maxWidth' }).fill('800');
  await page.getByRole('textbox', { name: 'maxWidth' }).fill('');
  await topButton(page, 'Opslaan').tap();
  await topButton(page, 'Verander Functional Services').tap();
  await page.getByRole('checkbox', { name: 'library' }).tap();
  await page.getByRole('checkbox', { name: 'elections' }).tap();
  await restartWith(page, 'Opslaan');
  assert.equal(
    await stored(page, 'functional_services_override'),
    '["appointment","contact","elections","recycling-calendar","report"]',
  );

  await openDebugScreen(page);
  await topButton(page, 'Image quality').tap();
  assert.equal(await page.getByRole('textbox', { name: 'maxWidth' }).inputValue(), '800');
  await topButton(page, 'Opslaan').tap();
  await topButton(page, 'Override config').tap();
  await page.getByRole('textbox', { name: 'Web URL' }).fill('https://test.example.org');
  await restartWith(page, 'Opslaan');

  await openDebugScreen(page);
  await restartWith(page, 'Reset to default');
  await until(
    async () => (await stored(page, 'config').catch(() => ''))?.includes('"embeds"'),
    'it has a record',
  );
  await topButton(page, 'Profiel').waitFor();
  assert.equal(await stored(page, 'functional_services_override'), null);
  assert.equal(await stored(page, 'config_override'), '{"WEB_URL":"https://test.example.org"}');
});

test('a tester schedules reminders, shares the push tokens, opens an embed and starts over', async () => {
  const page = await startDebugging({
    citizen: 'anna',
    state: { notificationSettings: { deviceTokens: { '90010112345': 'token-a' } } },
    answers: { notificationPermission: 'granted', shareText: 'shared' },
  });
  await topButton(page, 'Deel devicetoken').tap();
  await page.waitForFunction(() => window.phone.shared[0]?.message === '[\n  "token-a"\n]');

  await topButton(page, 'Recycle Notifications').tap();
  await page.getByRole('textbox', { name: 'Notificatie offset' }).fill('600');
  await page.getByRole('checkbox', { name: 'Uitzondering' }).tap();
  await page.getByRole('checkbox', { name: 'GFT' }).tap();
  await topButton(page, 'Plan notificatie').tap();
  await page.getByText('Wijziging: morgen').waitFor();
  const lines = await page.getByText(/ - .*PMD$/).allInnerTexts();
  assert.deepEqual(
    lines.map((line) => line.split(' - ')[1]),
    ['Morgen: GFT, Huisvuil, PMD', 'Wijziging: morgen GFT, Huisvuil, PMD'],
  );
  await expectAccessible(page);
  await topButton(page, 'Annuleer').tap();

  await topButton(page, 'Debug webview').tap();
  await page.getByRole('textbox', { name: 'Webview' }).fill('https://test.example.org/page');
  await topButton(page, 'Open webview-embed-sdk').tap();
  await until(
    () => page.frames().some((frame) => /page\?token=[\w.-]+$/.test(frame.url())),
    'it has a token',
  );
  // A link can't claim the tester's exemption.
  const url = encodeURIComponent('https://test.example.org/linked?token={token}');
  const link = `mijncivalto://embed?url=${url}&ssoName=cvt-webview&isTypedByTester=true`;
  await page.evaluate((link) => window.phone.openLink(link), link);
  await until(
    () => page.frames().some((frame) => frame.url().endsWith('linked?token=')),
    'the linked page has no token',
  );
  await openDebugScreen(page);

  await restartWith(page, 'Reset Onboarding');
  await page.waitForFunction(
    () => window.appNavigation?.isReady() && window.appNavigation.getCurrentRoute()?.name === 'first-use',
  );
});
