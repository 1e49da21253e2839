import { Promises, sessionNeeds } from '@/store';

import { completeSignIn } from './useAuthDeepLinking';

const now = 1_000_000;
const inSeconds = (seconds: number) => now / 1000 + seconds;
const person = { registration: { id: '1' } };

test.each([
  ['nothing when nobody is signed in', {}, undefined],
  ['nothing while a refresh runs', { person, isRefreshing: true }, undefined],
  ['a sign-in without a refresh token', { person, oidc: {} }, 'sign-in'],
  [
    'new tokens a minute before the end',
    { person, oidc: { refreshToken: 'r', expiresAt: inSeconds(59) } },
    'refresh',
  ],
  [
    'new tokens when the access token ends first',
    {
      person,
      oidc: { refreshToken: 'r', expiresAt: inSeconds(61) },
      auth: { accessToken: 'a', expiresAt: inSeconds(30) },
    },
    'refresh',
  ],
  [
    'nothing without a known end',
    { person, oidc: { refreshToken: 'r' }, auth: { accessToken: 'a', expiresAt: inSeconds(-5) } },
    undefined,
  ],
])('a session needs %s', (_, session, needs) => {
  expect(sessionNeeds({ isRefreshing: false, ...session }, now)).toBe(needs);
});

test.each([
  ['mijncivalto://auth/callback?code=c&state=s', 'c'],
  ['mijncivalto://auth/callback?code=c&state=other', 'refused'],
  ['mijncivalto://auth/callback?state=s', 'refused'],
  ['mijncivalto://brievenbus', 'still waiting'],
  ['no address', 'still waiting'],
])('%s leaves the sign-in %s', async (link, expected) => {
  const outcome = new Promise((resolve) => {
    Promises.login = { state: 's', resolve: ({ code }) => resolve(code), reject: () => resolve('refused') };
  });
  completeSignIn(link);
  expect(await Promise.race([outcome, Promise.resolve().then(() => 'still waiting')])).toBe(expected);
});
