// Renders the README's strip of screenshots from the last browser build.
import type { Page } from 'playwright-core';

import type { ScreenName } from '@/routes/params';

import { launchBrowser } from '../e2e/browser.ts';
import { navigateTo } from '../e2e/openStop.ts';
import { firstRunAsAnna, phoneOptions, session } from '../e2e/phone.ts';
import { stopAt } from '../e2e/screenTable.ts';
import { startBackend } from '../local-backend/server.ts';
import { changeSettings } from '../local-backend/settings.ts';
import { citizens } from '../local-backend/world/citizens.ts';

const output = 'docs/screenshots.png';
const now = '2026-05-05T09:30:00+02:00';

/** Each screen, with a text that it shows once its data has loaded. */
const screens: [ScreenName, RegExp][] = [
  ['main-overview', /fietssnelweg/],
  ['inbox-overview', /reispas/],
  ['wallet-digital-wallet-card-detail', /filialen/],
  ['recycling-overview', /Deze week/],
  ['events-overview', /Avondconcert/],
];

async function capture(page: Page, screen: ScreenName, text: RegExp) {
  await navigateTo(page, stopAt(screen));
  await page.getByText(text).filter({ visible: true }).first().waitFor();
  // Pictures and transitions.
  await page.waitForTimeout(1500);
  return `<img src="data:image/png;base64,${(await page.screenshot()).toString('base64')}">`;
}

changeSettings({ now });
const backend = await startBackend({ port: 0 });
const browser = await launchBrowser();
const phone = await browser.newPage(phoneOptions);
await phone.clock.install({ time: now });
await firstRunAsAnna(phone, backend.address, {
  user: { ...session('anna'), address: citizens.anna.address, canUseAddress: 'allowed' },
});
const images = [];
for (const [screen, text] of screens) images.push(await capture(phone, screen, text));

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
