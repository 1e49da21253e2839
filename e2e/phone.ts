// Setup shared by the browser tests and the benchmark.
import type { BrowserContextOptions, Page } from 'playwright-core';

import type { RootState } from '@/store/reducer';

import { now } from '../local-backend/clock.ts';
import { newTokens, refreshLifetime } from '../local-backend/routes/session.ts';
import { type CitizenName, citizens } from '../local-backend/world/citizens.ts';
import { withDerivedFields } from '../src/store/person.ts';
import type { StoredState } from './samples/types.ts';

export const phoneOptions: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'nl-BE',
  timezoneId: 'Europe/Brussels',
  // Also skips the splash animation.
  reducedMotion: 'reduce',
};

export const configurationKey = 'default/config';

/** The `user` slice of a citizen who has just signed in. */
export function session(name: CitizenName): Partial<RootState['user']> {
  const { tokenSet, token } = newTokens(name);
  return {
    oidc: { ...tokenSet, receivedAt: now().getTime() / 1000 },
    auth: token,
    person: withDerivedFields(citizens[name].person),
    refreshTokenExpiresAt: now().getTime() + refreshLifetime * 1000,
  };
}

/** For scripts: starts the app with Anna signed in, and gives it time to store its configuration and home's data. */
export async function firstRunAsAnna(page: Page, url: string, slices: StoredState = {}) {
  const state = {
    app: { seenModals: ['userData', 'serviceVouchers'] },
    onboarding: { completed: true, completedOnAppLaunch: true },
    user: session('anna'),
    ...slices,
  };
  await page.goto(`${url}/blank.txt`);
  await page.evaluate((text) => localStorage.setItem('state/root', text), JSON.stringify({ state }));
  await page.goto(url);
  // The first run fetches the tenant's configuration and restarts.
  await page.waitForFunction((key) => localStorage.getItem(key)?.includes('"embeds"'), configurationKey);
  await page.waitForTimeout(3000);
}
