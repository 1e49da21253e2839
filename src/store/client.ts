import config, { ORIGINAL_TENANT } from '@/config';
import { AppLogger } from '@/platform/log';

import type { LoginMethod, Person, TokenAnswer } from './person';

type Request = { url?: string; method?: string; body?: unknown; headers?: Record<string, string> };

/** Every request to the backend passes here: it says who asks (the tenant) and what it speaks (JSON). */
export function customFetch(input: RequestInfo, options?: RequestInit) {
  const headers = new Headers(typeof input === 'string' ? options?.headers : input.headers);
  // Only the browser itself can write the boundary of form data.
  const isForm = typeof FormData !== 'undefined' && options?.body instanceof FormData;
  if (!isForm && !headers.has('content-type')) headers.set('content-type', 'application/json');
  if (!headers.has('x-tenant')) headers.set('x-tenant', config.TENANT);
  return fetch(input, { ...options, headers });
}

let onUnauthorised: (accessToken: string) => Promise<unknown> = async () => {};

/** The store signs the citizen out when the backend refuses their token; this module can't know the store. */
export function setUnauthorisedHandler(handler: typeof onUnauthorised) {
  onUnauthorised = handler;
}

export async function sendRequest<Answer>({
  url = '',
  method,
  body,
  headers = {},
}: Request): Promise<Answer> {
  const answer = await customFetch(`${config.BFA_URL}/${url}`, {
    method,
    headers,
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const parsed = (await answer.json()) as Answer & { statusCode?: number };
  if (answer.ok) return parsed;
  const accessToken = headers.Authorization?.replace(/^Bearer /, '');
  if (parsed?.statusCode === 401 && accessToken) {
    await onUnauthorised(accessToken).catch((error: unknown) => AppLogger.error('Error logging out', error));
  }
  throw new Error(JSON.stringify(parsed));
}

// Signing in belongs to the build's own tenant, also after a demo build has switched.
const signInHeaders = { 'x-tenant': ORIGINAL_TENANT || config.TENANT };
const bearer = (accessToken: string) => ({ Authorization: `Bearer ${accessToken}` });

export const bfaClient = {
  authorization: {
    authorizationUrl: (loginMethod?: LoginMethod) =>
      sendRequest<{ originalAuthUrl: string; resolvedAuthUrl: string }>({
        url: 'authorization/authorizationUrl',
        method: 'POST',
        headers: signInHeaders,
        body: { loginMethod },
      }),
    callback: ({ code, state }: { code: string; state: string }) =>
      sendRequest<TokenAnswer>({
        url: `authorization/callback?code=${encodeURIComponent(code)}&state=${encodeURIComponent(state)}`,
        method: 'GET',
        headers: signInHeaders,
      }),
    refresh: (refreshToken: string) =>
      sendRequest<TokenAnswer>({
        url: 'authorization/refresh',
        method: 'POST',
        headers: signInHeaders,
        body: { refreshToken },
      }),
    /** A token with which one web page, known by its name, recognises the citizen. */
    ssoToken: (accessToken: string, ssoName: string) =>
      sendRequest<{ token: string }>({
        url: 'authorization/sso-token',
        method: 'POST',
        headers: bearer(accessToken),
        body: { ssoName },
      }),
  },
  users: {
    me: (accessToken: string) =>
      sendRequest<Person>({ url: 'v2/users/me', method: 'GET', headers: bearer(accessToken) }),
  },
};
