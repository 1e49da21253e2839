/*
 * Links a library profile by way of a browser sign-in and serves the accounts behind it. The app
 * first asks for a sign-in URL, the return route then adds a verifier, and the exchange trades
 * token, secret and verifier for the link. These steps share the map of open sign-ins. The outcome
 * is one setting for the whole backend, so linking or unlinking counts for whichever citizen is
 * signed in.
 */
import { randomUUID } from 'node:crypto';

import type { LibraryAccount, LibraryActivities, LibraryConnection } from '@/store/endpoints/cultureConnect';

import { librarySignIn } from '../pages/librarySignIn.ts';
import { returnToApp } from '../pages/returnToApp.ts';
import { type Call, Refusal, routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { remembered } from '../state.ts';
import { signedIn } from '../world/citizens.ts';
import { memberships } from '../world/library.ts';

declare module '../settings.ts' {
  interface Settings {
    /** The citizen has linked a library profile. */
    libraryConnected: boolean;
  }
}
addSettings({ libraryConnected: false });

/** Sign-ins in progress, by token. The verifier is set once the citizen has agreed. */
const signIns = remembered(
  () => new Map<string, { secret: string; redirectUrl: string; verifier?: string }>(),
);

/**
 * Calls signedIn even when nothing is linked, so that whatever it refuses is refused in both
 * cases.
 */
function linkedMemberships(call: Pick<Call, 'headers'>) {
  const citizen = signedIn(call);
  return settings.libraryConnected ? memberships(citizen) : [];
}

export const cultureConnect = routes({
  'GET /culture-connect/has-connection': (call): LibraryConnection => {
    signedIn(call);
    return { hasConnection: settings.libraryConnected };
  },

  'POST /culture-connect/login-url': (call) => {
    signedIn(call);
    const [token, secret] = [randomUUID(), randomUUID()];
    signIns().set(token, { secret, redirectUrl: String(call.body.redirectUrl) });
    return { url: `${call.origin}/web/library/sign-in?oauth_token=${token}&oauth_token_secret=${secret}` };
  },

  'GET /web/library/sign-in': ({ query }) => librarySignIn(query.get('oauth_token') ?? ''),

  'GET /web/library/sign-in/return': ({ query }) => {
    const token = query.get('oauth_token') ?? '';
    const signIn = signIns().get(token);
    if (!signIn) throw new Refusal(400, 'Unknown token');
    // Keeps the first verifier, so that loading the return page again gives the same link and does
    // not invalidate the one already handed out.
    signIn.verifier ??= randomUUID();
    return returnToApp(`${signIn.redirectUrl}?oauth_token=${token}&oauth_verifier=${signIn.verifier}`);
  },

  'POST /culture-connect/exchange': (call) => {
    signedIn(call);
    const { oauthSecret, oauthToken, oauthVerifier } = call.body;
    const signIn = signIns().get(String(oauthToken));
    // Deleted before the check, so a token serves for one attempt: a wrong secret or verifier also
    // ends the sign-in, and the citizen has to start again.
    signIns().delete(String(oauthToken));
    // The test for an unset verifier matters: an exchange without a verifier, before the return
    // route has run, would otherwise compare undefined with undefined and find them equal.
    if (!signIn?.verifier || signIn.verifier !== oauthVerifier || signIn.secret !== oauthSecret) {
      throw new Refusal(400, 'The token, secret and verifier do not match an open sign-in');
    }
    settings.libraryConnected = true;
    return {};
  },

  'DELETE /culture-connect/token': (call) => {
    signedIn(call);
    settings.libraryConnected = false;
  },

  'POST /culture-connect/redirect': (call) => {
    signedIn(call);
    return { url: call.body.redirectUrl };
  },

  'GET /culture-connect/accounts': (call): LibraryAccount[] =>
    linkedMemberships(call).map(({ account }) => account),

  'GET /culture-connect/accounts/{id}/activities': (call): LibraryActivities => {
    const membership = linkedMemberships(call).find(({ account }) => String(account.id) === call.params.id);
    // Also the answer for an existing account while no profile is linked, since the list is then
    // empty.
    if (!membership) throw new Refusal(404, 'Unknown account');
    const { website } = membership.account.library;
    return {
      loans: { amount: membership.loans, url: `${website}/uitgeleend` },
      holds: { amount: membership.holds, url: `${website}/reserveringen` },
      fines: { amount: membership.fines, url: `${website}/boetes` },
    };
  },
});
