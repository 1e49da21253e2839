// Locators and actions that the flows share. Covered screens stay in the DOM, so locators match visible elements only.
import type { Page, Route } from 'playwright-core';

import { requests, until } from './harness.ts';

export { openScreen, untilOpen } from './openStop.ts';

type Name = string | RegExp;

/** A string must match the whole accessible name. */
export const byRole = (page: Page, role: Parameters<Page['getByRole']>[0], name: Name) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });

export const button = (page: Page, name: Name) => byRole(page, 'button', name);

/** Of several buttons with this name, the one on the topmost screen or modal. */
export const topButton = (page: Page, name: Name) => button(page, name).last();

/** Taps the buttons one after the other. */
export async function press(page: Page, ...names: Name[]) {
  for (const name of names) await topButton(page, name).tap();
}

/** Every element that contains the text. */
export const text = (page: Page, content: Name) => page.getByText(content).filter({ visible: true });

export const shown = (page: Page, content: Name) => text(page, content).first();

export const see = (page: Page, content: Name) => shown(page, content).waitFor();

/** Sends the running app a deep link with its own scheme. */
export const openLink = (page: Page, path: string, params?: Record<string, string>) =>
  page.evaluate(
    (link) => window.phone.openLink(link),
    `mijncivalto://${path}${params ? `?${new URLSearchParams(params)}` : ''}`,
  );

/** The URLs that the app has opened outside itself. */
export const opened = (page: Page) => page.evaluate(() => window.phone.opened);

/** The query of the latest request for a call such as "GET /jobs". */
export const lastQuery = (call: string) => ({ ...requests(call).at(-1)?.query });

/** Opens the sign-in service's popup, chooses a citizen and presses one of its buttons. */
export async function useItsme(page: Page, action: string, citizen?: string) {
  const [service] = await Promise.all([page.waitForEvent('popup'), press(page, /itsme/)]);
  if (citizen) await service.getByRole('radio', { name: citizen }).check();
  await service.getByRole('button', { name: action }).click();
}

/** Keeps the app's calls of a path waiting, or only the first so many, until the test lets them go on. */
export async function holdBack(page: Page, path: string, times?: number) {
  const held: Route[] = [];
  await page.route(
    (url) => url.pathname.endsWith(path),
    (route) => void held.push(route),
    { times },
  );
  return {
    untilCalled: () => until(() => held.length, `${path} is called`),
    goOn: () => Promise.all(held.splice(0).map((route) => route.continue())),
  };
}

/** Scrolls down in steps shorter than the screen, so that every row of a recycling list is rendered on the way. */
export async function scrollUntil(page: Page, isDone: () => unknown) {
  await page.mouse.move(200, 500);
  await until(async () => {
    if (await isDone()) return true;
    await page.mouse.wheel(0, 450);
    return false;
  }, 'the list has scrolled far enough');
}
