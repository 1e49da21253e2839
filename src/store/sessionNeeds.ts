import type { AccessToken, Session, TokenResponse } from './person';

type Known = Session & { isRefreshing: boolean };

/** Seconds before its expiry at which a token is renewed. */
const leeway = 60;

/**
 * New tokens with their expiry by the phone's clock, which can be hours off: `clockLead` says how far, in milliseconds,
 * or is NaN. Each token lasts a while: one that was due on arrival would be renewed by every request.
 */
export function byPhoneClock({ tokenSet, token }: TokenResponse, clockLead: number): TokenResponse {
  const now = Date.now() / 1000;
  const ahead = (clockLead || 0) / 1000;
  const adjust = <Token extends { expiresAt?: number }>(received: Token): Token =>
    received.expiresAt
      ? { ...received, expiresAt: Math.max(received.expiresAt + ahead, now + 2 * leeway) }
      : received;
  return { tokenSet: { ...adjust(tokenSet), receivedAt: now }, token: adjust(token) };
}

export const hasExpired = ({ expiresAt }: AccessToken, now: number) => !!expiresAt && expiresAt * 1000 <= now;

/** Whether the session needs nothing, a token refresh or a new sign-in. */
export function sessionNeeds({ oidc, auth, person, isRefreshing }: Known, now: number) {
  if (!person?.registration?.id || isRefreshing) return undefined;
  if (!oidc?.refreshToken) return 'sign-in';
  if (!oidc.expiresAt) return undefined;
  const endsSoon = (expiresAt?: number) => !!expiresAt && Math.trunc(expiresAt - now / 1000) < leeway;
  // The clock has been set back, so the tokens may be older than they seem.
  const isSetBack = now / 1000 < (oidc.receivedAt ?? 0);
  return isSetBack || endsSoon(oidc.expiresAt) || endsSoon(auth?.expiresAt) ? 'refresh' : undefined;
}
