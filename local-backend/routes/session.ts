/*
 * Signs citizens in through the browser and issues their tokens. The app gets a URL with a fresh
 * state, the return route issues a code that holds this state, and the callback trades the code
 * for tokens. Later a refresh token gives a new set. No sign-in is stored here: the state travels
 * in the query and in the code.
 */
import { randomUUID } from 'node:crypto';

import type { Person, TokenResponse } from '@/store/person';

import { appLink, returnToApp } from '../pages/returnToApp.ts';
import { signInPage } from '../pages/signIn.ts';
import { redirect, Refusal, routes } from '../routing.ts';
import { settings } from '../settings.ts';
import { inSeconds, issue, readBearer, spend } from '../tokens.ts';
import { type CitizenName, citizens, signedIn } from '../world/citizens.ts';
import { isEboxLinked } from '../world/eboxLinks.ts';

/** Seconds after a sign-in. */
export const refreshLifetime = (7 * 60 + 45) * 60;

/**
 * The expiry is worked out once, so both parts of the answer name the same moment. It belongs to
 * the access token; the refresh token has its own lifetime.
 */
export function newTokens(citizen: CitizenName): TokenResponse {
  const { tokenLifetime } = settings;
  const expiresAt = inSeconds(tokenLifetime);
  const accessToken = issue('access', citizen, tokenLifetime, {
    // The web application's token is embedded in the app's token.
    accessToken: issue('web', citizen, tokenLifetime),
  });
  return {
    tokenSet: { refreshToken: issue('refresh', citizen, refreshLifetime), expiresAt },
    token: { accessToken, expiresAt },
  };
}

export const session = routes({
  'POST /authorization/authorizationUrl': ({ body, origin }) => {
    const query = new URLSearchParams({ state: randomUUID() });
    if (body.loginMethod) query.set('method', String(body.loginMethod));
    // The first URL redirects to the second with the same query, so both end at the sign-in page.
    return {
      originalAuthUrl: `${origin}/web/authorize?${query}`,
      resolvedAuthUrl: `${origin}/web/sign-in?${query}`,
    };
  },

  'GET /authorization/callback': ({ query }): TokenResponse => {
    const { sub, state } = spend('code', query.get('code'));
    if (state !== query.get('state')) throw new Refusal(401, 'The code belongs to another sign-in');
    return newTokens(sub);
  },

  'POST /authorization/refresh': ({ body }): TokenResponse =>
    newTokens(spend('refresh', body.refreshToken).sub),

  'POST /authorization/sso-token': (call) => {
    const { sub } = readBearer('access', call);
    return { token: issue('web', sub, settings.tokenLifetime, { aud: call.body.ssoName }) };
  },

  'GET /v2/users/me': (call): Person => {
    const citizen = signedIn(call);
    return { ...citizen.person, eboxActive: isEboxLinked(citizen) };
  },

  // What the citizen sees in the browser meanwhile.
  'GET /web/authorize': ({ query }) => redirect(`/web/sign-in?${query}`),

  'GET /web/sign-in': ({ query }) => signInPage(query.get('method') ?? '', query.get('state') ?? ''),

  'GET /web/sign-in/return': ({ query }) => {
    const state = query.get('state') ?? '';
    const result = query.get('result');
    // Handled before the citizen is looked up, because cancelling needs no choice of citizen.
    if (result === 'cancelled')
      return returnToApp(appLink('auth/callback', { error: 'access_denied', state }));
    const citizen = query.get('citizen') as CitizenName;
    // The cast above checks nothing at run time; this lookup is what refuses a missing or unknown
    // name.
    if (!citizens[citizen]) throw new Refusal(400, 'Unknown citizen');
    const code = issue('code', citizen, 300, { state });
    // For "wrong-state" the code holds the real state while the link carries it with "not-" in
    // front, so the callback finds a difference and answers 401.
    return returnToApp(
      appLink('auth/callback', { code, state: result === 'wrong-state' ? `not-${state}` : state }),
    );
  },
});
