import assert from 'node:assert/strict';
import { test } from 'node:test';

import { expectErrors, startApp } from './harness.ts';
import { button, openScreen, scrollUntil, untilOpen } from './helpers.ts';

test('a route opens by its name alone, within the current tab if that has it', async () => {
  const page = await startApp({ citizen: 'anna' });
  const goBack = () => page.evaluate(() => window.appNavigation.goBack());
  const steps = [
    ['sports-overview', ['sport-overview', 'main-overview']],
    ['step-one', ['main-overview']],
    ['rdx-faq-overview', ['report-main-category', 'main-overview']],
    ['profile-address', ['profile-overview']],
  ] as const;
  for (const [screen, below] of steps) {
    await openScreen(page, screen);
    await untilOpen(page, screen);
    for (const name of below) await goBack().then(() => untilOpen(page, name));
  }

  await openScreen(page, 'library-overview');
  await page.waitForFunction(() => window.appNavigation.getCurrentRoute()?.name.startsWith('library'));
  await goBack().then(() => untilOpen(page, 'profile-overview'));
});

test('a route that the app lacks, or lacks at the moment, logs an error', async () => {
  const page = await startApp();
  expectErrors(/No navigator has the route/);
  for (const [name, missing] of [
    ['nowhere', 'nowhere'],
    ['first-use', 'onboarding'],
  ] as const) {
    const logged = page.waitForEvent('console', (message) => message.text().includes(`"${missing}"`));
    await openScreen(page, name);
    await logged;
  }
});

test('a list keeps its place below another screen and in a hidden tab', async () => {
  const page = await startApp({ citizen: 'anna', inboxSize: 100 });
  await button(page, /^Brievenbus/).tap();
  const row = button(page, /^Uw reispas ligt klaar \(37\)/);
  await scrollUntil(page, () => row.isVisible());
  // Waits until the list has come to rest.
  await row.tap({ trial: true });
  const place = await row.boundingBox();

  await row.tap();
  await row.waitFor({ state: 'hidden' });
  await page.evaluate(() => window.appNavigation.goBack());
  await row.waitFor();
  assert.deepEqual(await row.boundingBox(), place);

  await button(page, 'Profiel').tap();
  await row.waitFor({ state: 'hidden' });
  await button(page, /^Brievenbus/).tap();
  await row.waitFor();
  assert.deepEqual(await row.boundingBox(), place);
});
