import type { Page } from 'playwright-core';

import { until } from './harness.ts';

export const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([name, params]) => window.appNavigation.navigate(name, params), [name, params] as const);

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

export const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

/** Scrolls down in steps shorter than the screen, so that every row of a recycling list is rendered on the way. */
export async function scrollUntil(page: Page, isDone: () => unknown) {
  await page.mouse.move(200, 500);
  await until(async () => {
    if (await isDone()) return true;
    await page.mouse.wheel(0, 450);
    return false;
  }, 'the list has scrolled far enough');
}
