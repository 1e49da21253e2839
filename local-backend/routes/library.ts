import { randomUUID } from 'node:crypto';

import type { LibraryAccount, LibraryActivities, LibraryConnection } from '@/store/endpoints/cultureConnect';

import { librarySignIn } from '../pages/librarySignIn.ts';
import { returnToApp } from '../pages/returnToApp.ts';
import { Refusal, routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { signedIn } from '../world/citizens.ts';

declare module '../settings.ts' {
  interface Settings {
    /** The citizen has linked a library profile. */
    libraryConnected: boolean;
  }
}
addSettings({ libraryConnected: false });

export const cultureConnect = routes({
  'GET /culture-connect/has-connection': (call): LibraryConnection => {
    signedIn(call);
    return { hasConnection: settings.libraryConnected };
  },

  'POST /culture-connect/login-url': ({ body, origin }) => {
    const query = new URLSearchParams({
      redirectUrl: String(body.redirectUrl),
      oauth_token: randomUUID(),
      oauth_token_secret: randomUUID(),
    });
    return { url: `${origin}/web/library/sign-in?${query}` };
  },

  'GET /web/library/sign-in': ({ query }) => librarySignIn(query),

  'GET /web/library/sign-in/return': ({ query }) => {
    const returned = new URLSearchParams({
      oauth_token: query.get('oauth_token') ?? '',
      oauth_verifier: randomUUID(),
    });
    return returnToApp(`${query.get('redirectUrl')}?${returned}`);
  },

  'POST /culture-connect/exchange': (call) => {
    signedIn(call);
    const { oauthSecret, oauthToken, oauthVerifier } = call.body;
    if (!oauthSecret || !oauthToken || !oauthVerifier) throw new Refusal(400, 'The sign-in is incomplete');
    settings.libraryConnected = true;
    return {};
  },

  'DELETE /culture-connect/token': (call) => {
    signedIn(call);
    settings.libraryConnected = false;
  },

  'POST /culture-connect/redirect': ({ body }) => ({ url: body.redirectUrl }),

  'GET /culture-connect/accounts': (call): LibraryAccount[] => {
    const { person } = signedIn(call);
    if (!settings.libraryConnected) return [];
    return [
      {
        id: 1,
        firstName: person.firstNames?.[0] ?? '',
        lastName: person.lastNames?.join(' ') ?? '',
        barcode: '99000000000101',
        status: 'active',
        expirationDate: '2027-06-30',
        library: {
          name: 'Bibliotheek Korvaal',
          website: 'https://korvaal.example.org/bibliotheek',
          readingTips: true,
          movieStreaming: true,
        },
      },
    ];
  },

  'GET /culture-connect/accounts/{id}/activities': (call): LibraryActivities => {
    signedIn(call);
    const page = 'https://korvaal.example.org/bibliotheek';
    return {
      loans: { amount: 3, url: `${page}/uitgeleend` },
      holds: { amount: 1, url: `${page}/reserveringen` },
      fines: { amount: 2.5, url: `${page}/boetes` },
    };
  },
});
