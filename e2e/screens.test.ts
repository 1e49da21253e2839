import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import * as routes from '../src/routes/routes.ts';
import { expectAccessible, startApp } from './harness.ts';

const { BottomTabRoutes: tabs, OverviewRoutes: overview } = routes;
const { unsupportedPath, ...common } = routes.CommonRoutes;
const { rdxFaq, rdxFaqOverview, rdxFaqThemeOverview, rdxFaqArticle, ...reports } = routes.ReportRoutes;
const stacks: [navigators: string[], screens: Record<string, string>][] = [
  [['user', tabs.overviewNavigation], { ...overview, ...common }],
  [['user', tabs.overviewNavigation, overview.library], routes.LibraryRoutes],
  [['user', tabs.overviewNavigation, overview.sport], routes.SportRoutes],
  [['user', tabs.overviewNavigation, overview.recycling], routes.RecyclingRoutes],
  [['user', tabs.inbox], routes.InboxRoutes],
  [['user', tabs.wallet], routes.WalletRoutes],
  [['user', tabs.contact], routes.ContactRoutes],
  [['user', tabs.profile], routes.ProfileRoutes],
  [['appointments'], routes.AppointmentRoutes],
  [['reports'], reports],
  [['reports', rdxFaq], { rdxFaqOverview, rdxFaqThemeOverview, rdxFaqArticle }],
  [[], { unsupportedPath }],
];

/** Routes that hold other screens, or none yet. */
const noScreens: string[] = [
  overview.library,
  overview.sport,
  overview.recycling,
  overview.recyclingNotifications,
];

/** What a screen can't do without. */
const letter: routes.RouteParams['pdf'] = { title: 'Brief', url: '/brief.pdf', walletDir: 'documents' };
const params: { [Route in keyof routes.RouteParams]?: routes.RouteParams[Route] } = {
  pdf: letter,
  'wallet-pdf-viewer': letter,
};

async function open(page: Page, navigators: string[], screen: string) {
  const path = [...navigators, screen];
  await page.evaluate(
    ([names, given]) => {
      const [first, ...inner] = names;
      const nested = inner.reduceRight<object | undefined>(
        (params, name) => ({ screen: name, params }),
        given,
      );
      window.appNavigation.navigate(first!, nested);
    },
    [path, params[screen as keyof typeof params]] as const,
  );
  await page.waitForFunction((name) => window.appNavigation.getCurrentRoute()?.name === name, screen);
  await page.getByRole('heading').filter({ visible: true }).first().waitFor();
}

test('every screen opens without errors and can be used by everyone', async () => {
  const page = await startApp({ citizen: 'anna' });
  for (const [navigators, screens] of stacks) {
    for (const screen of Object.values(screens).filter((name) => !noScreens.includes(name))) {
      await open(page, navigators, screen)
        .then(() => expectAccessible(page))
        .catch((error: Error) => assert.fail(`${screen}: ${error.message}`));
    }
  }
});
