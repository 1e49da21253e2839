import { trackEvent } from '@/platform/analytics';
import { openOutside } from '@/shared/openOutside';

import { bfaClient } from './client';
import { type LoginMethod, type Session, withDerivedFields } from './person';

type Return = { code: string; state: string };

/** The sign-in that is waiting for the browser's redirect, if any. */
export const Promises: {
  login?: { state: string; resolve: (result: Return) => void; reject: (reason: Error) => void };
} = {};

const refreshWindow = (7 * 60 + 45) * 60 * 1000;

/** The value of a query parameter, provided the URL has it exactly once. */
function onlyValue(url: string, key: string) {
  const values = new URL(url).searchParams.getAll(key);
  return values.length === 1 && values[0] ? values[0] : undefined;
}

/** Opens the sign-in page in the browser, and waits for its redirect. */
const visit = (url: string, state: string) =>
  new Promise<Return>((resolve, reject) => {
    Promises.login = { state, resolve, reject };
    void openOutside(url).then((isOpen) => isOpen || reject(new Error('No browser has opened')));
  });

let screenInView = (): string | undefined => undefined;

/** Lets a sign-in know whether the citizen has gone elsewhere before its page could open. */
export const setScreenInView = (read: typeof screenInView) => void (screenInView = read);

/** The attempt that began or succeeded last. */
let latest = {};

/**
 * Signs in through the system browser. Resolves to a session without tokens when any step fails. An attempt that fails
 * after another has replaced it never completes: its outcome would end the new session.
 */
export async function signIn(loginMethod?: LoginMethod): Promise<Session> {
  const own = (latest = {});
  const startedOn = screenInView();
  const properties = loginMethod && { loginMethod };
  trackEvent({ name: 'loginAttempt', properties });
  try {
    const { originalAuthUrl, resolvedAuthUrl } = await bfaClient.authorization.authorizationUrl(loginMethod);
    const state = onlyValue(originalAuthUrl, 'state');
    if (!state) throw new Error('The authorization URL has no state parameter');
    if (own !== latest || screenInView() !== startedOn) throw new Error('The citizen has gone elsewhere');
    const result = await visit(resolvedAuthUrl, state).finally(() => delete Promises.login);
    const { tokenSet, token } = await bfaClient.authorization.callback(result);
    const person = withDerivedFields(await bfaClient.users.me(token.accessToken));
    latest = own;
    trackEvent({ name: 'loginSuccess', properties });
    return { oidc: tokenSet, auth: token, person, refreshTokenExpiresAt: Date.now() + refreshWindow };
  } catch {
    trackEvent({ name: 'loginFailed', properties });
    return own === latest ? {} : new Promise(() => {});
  }
}
