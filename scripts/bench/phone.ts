import type { Browser, BrowserContext, Page } from 'playwright-core';

import { firstRunAsAnna, phoneOptions } from '../../e2e/phone.ts';
import type { StoredState } from '../../e2e/samples/types.ts';
import { startBackend } from '../../local-backend/server.ts';

/** A browser profile, with the URL of the app on it and the texts that its first screen shows. */
export type Phone = { context: BrowserContext; url: string; texts: string[] };

declare global {
  interface Window {
    /** Resolves with `performance.now()` once the next frame has been painted. */
    nextPaint(): Promise<number>;
    /** Resolves with the time at which the first screen was painted. */
    firstScreen: Promise<number>;
  }
}

export const slowdown = 4;

/** Runs in the page, before the app. */
function installClocks(texts: string[]) {
  // A message posted from an animation frame is delivered after that frame's paint.
  window.nextPaint = () =>
    new Promise((resolve) =>
      requestAnimationFrame(() => {
        const channel = new MessageChannel();
        channel.port1.onmessage = () => resolve(performance.now());
        channel.port2.postMessage(null);
      }),
    );
  window.firstScreen = new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error(`The app never showed ${texts.join(', ')}`)), 120_000);
    new MutationObserver((_, observer) => {
      const shown = document.getElementById('root')?.textContent?.replaceAll('\u00ad', '') ?? '';
      if (!texts.every((text) => shown.includes(text))) return;
      observer.disconnect();
      resolve(window.nextPaint());
    }).observe(document, { childList: true, characterData: true, subtree: true });
  });
}

async function serve(build: string) {
  process.env.DIST = build;
  const { server, address } = await startBackend({ port: 0 });
  server.unref();
  return address;
}

/** Opens a page on the app's origin without starting the app, so that the app later runs in the same process. */
export async function blankPage({ context, url }: Phone) {
  const page = await context.newPage();
  await page.goto(`${url}/blank.txt`);
  return page;
}

export async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
}

/** Starts the app in the page. Returns the milliseconds until its first screen was painted. */
export async function startIn(page: Page, { url, texts }: Phone) {
  await page.addInitScript(installClocks, texts);
  await page.goto(url, { waitUntil: 'commit' });
  return page.evaluate(() => window.firstScreen);
}

export async function emptyPhone(browser: Browser, build: string): Promise<Phone> {
  return { context: await browser.newContext(phoneOptions), url: await serve(build), texts: ['Lege app'] };
}

/** A phone on which Anna is signed in, with the configuration and home's responses stored. */
export async function usedPhone(browser: Browser, build: string, slices: StoredState = {}): Promise<Phone> {
  const phone = { ...(await emptyPhone(browser, build)), texts: [', Anna', 'Afvalkalender', 'Mobiliteit'] };
  const page = await phone.context.newPage();
  await firstRunAsAnna(page, phone.url, slices);
  await page.close();
  return phone;
}
