// Setup shared by the browser tests and the benchmark.
import type { BrowserContextOptions } from 'playwright-core';

import type { RootState } from '@/store/reducer';

import { now } from '../local-backend/clock.ts';
import { newTokens, refreshLifetime } from '../local-backend/routes/session.ts';
import { type CitizenName, citizens } from '../local-backend/world/citizens.ts';
import { withDerivedFields } from '../src/store/person.ts';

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
    oidc: tokenSet,
    auth: token,
    person: withDerivedFields(citizens[name].person),
    refreshTokenExpiresAt: now().getTime() + refreshLifetime * 1000,
  };
}
