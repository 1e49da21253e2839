import type { AccessToken, Session } from './person';

type Known = Session & { isRefreshing: boolean };

/** Seconds before its expiry at which a token is renewed. */
const leeway = 60;

export const hasExpired = ({ expiresAt }: AccessToken, now: number) => !!expiresAt && expiresAt * 1000 <= now;

/** Whether the session needs nothing, a token refresh or a new sign-in. */
export function sessionNeeds({ oidc, auth, person, isRefreshing }: Known, now: number) {
  if (!person?.registration?.id || isRefreshing) return undefined;
  if (!oidc?.refreshToken) return 'sign-in';
  if (!oidc.expiresAt) return undefined;
  const endsSoon = (expiresAt?: number) => !!expiresAt && Math.trunc(expiresAt - now / 1000) < leeway;
  return endsSoon(oidc.expiresAt) || endsSoon(auth?.expiresAt) ? 'refresh' : undefined;
}
