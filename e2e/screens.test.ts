import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, startApp } from './harness.ts';
import { navigateArgs, tours } from './screenTable.ts';

const navigate = (page: Page, name: string, params?: object) =>
  page.evaluate(([name, params]) => window.appNavigation.navigate(name, params), [name, params] as const);

const untilOpen = (page: Page, screen: string) =>
  page.waitForFunction((name) => window.appNavigation.getCurrentRoute()?.name === name, screen);

const debugMode = {
  app: { debug: { enabled: true, image: { maxWidth: 4000, maxHeight: 4000, quality: 0.3 } } },
};

// An unanswered prompt would cover the screens that follow.
const answers = { locationPermission: 'granted' } as const;

for (const { stack, isOnboarded, stops } of tours) {
  test(`every screen of the ${stack} stack opens without errors and is accessible`, async () => {
    // Screens that need other backend settings or another state get an app of their own.
    const groups = Map.groupBy(stops, ({ settings, state }) => JSON.stringify([settings, state]));
    for (const group of groups.values()) {
      const { settings, state } = group[0]!;
      const page = await startApp({
        citizen: 'anna',
        isOnboarded,
        answers,
        ...settings,
        state: { ...debugMode, ...state },
      });
      for (const stop of group) {
        try {
          await navigate(page, ...navigateArgs(stop, new URL(page.url()).origin));
          await untilOpen(page, stop.screen);
          // A web page has its heading inside its frame.
          await page
            .getByRole('heading')
            .or(page.locator('iframe'))
            .filter({ visible: true })
            .first()
            .waitFor();
          await expectAccessible(page);
        } catch (error) {
          assert.fail(`${stop.screen}: ${(error as Error).message}`);
        }
      }
      await page.close();
    }
  });
}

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
    await navigate(page, screen);
    await untilOpen(page, screen);
    for (const name of below) await goBack().then(() => untilOpen(page, name));
  }

  await navigate(page, 'library-overview');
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
    await navigate(page, name);
    await logged;
  }
});
