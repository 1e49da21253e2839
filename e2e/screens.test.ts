import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectErrors, startApp } from './harness.ts';
import { untilOpen } from './tour.ts';

const navigate = (page: Page, name: string, params?: object) =>
  page.evaluate(([name, params]) => window.appNavigation.navigate(name, params), [name, params] as const);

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
