// Renders the README's strip of screenshots from the last browser build.
import type { Page } from 'playwright-core';

import { launchBrowser } from '../e2e/browser.ts';
import { configurationKey, phoneOptions, session } from '../e2e/phone.ts';
import { navigateArgs, screenTable } from '../e2e/screenTable.ts';
import { startBackend } from '../local-backend/server.ts';
import { changeSettings } from '../local-backend/settings.ts';
import { citizens } from '../local-backend/world/citizens.ts';

const output = 'docs/screenshots.png';
const now = '2026-05-05T09:30:00+02:00';

/** Each screen, with a text that it shows once its data has loaded. */
const screens = {
  'main-overview': /fietssnelweg/,
  'inbox-overview': /reispas/,
  'wallet-digital-wallet-card-detail': /filialen/,
  'recycling-overview': /Deze week/,
  'events-overview': /Avondconcert/,
};

async function openApp(page: Page, url: string) {
  const state = {
    app: { seenModals: ['userData', 'serviceVouchers'] },
    onboarding: { completed: true, completedOnAppLaunch: true },
    user: { ...session('anna'), address: citizens.anna.address, canUseAddress: 'allowed' },
  };
  await page.clock.install({ time: now });
  await page.goto(`${url}/blank.txt`);
  await page.evaluate((text) => localStorage.setItem('state/root', text), JSON.stringify({ state }));
  await page.goto(url);
  // The first run fetches the tenant's configuration and restarts.
  await page.waitForFunction((key) => localStorage.getItem(key)?.includes('"embeds"'), configurationKey);
  await page.waitForTimeout(3000);
  await page.getByText('Anna').first().waitFor();
}

async function capture(page: Page, screen: string, text: RegExp) {
  const stop = screenTable.find((stop) => stop.screen === screen)!;
  const args = navigateArgs(stop, new URL(page.url()).origin);
  await page.evaluate(([name, params]) => window.appNavigation.navigate(name, params), args);
  await page.getByText(text).filter({ visible: true }).first().waitFor();
  // Pictures and transitions.
  await page.waitForTimeout(1500);
  return `<img src="data:image/png;base64,${(await page.screenshot()).toString('base64')}">`;
}

changeSettings({ now });
const backend = await startBackend({ port: 0 });
const browser = await launchBrowser();
const phone = await browser.newPage(phoneOptions);
await openApp(phone, backend.address);
const images = [];
for (const [screen, text] of Object.entries(screens)) images.push(await capture(phone, screen, text));

const strip = await browser.newPage();
await strip.setContent(`
  <style>
    body { display: inline-flex; gap: 24px; margin: 0 }
    img { border: 8px solid #22252b; border-radius: 28px }
  </style>${images.join('')}`);
await strip.locator('body').screenshot({ path: output, omitBackground: true });
await browser.close();
await backend.close();
console.log(`Wrote ${output}`);
