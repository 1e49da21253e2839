import * as v from 'valibot';

import config, { ORIGINAL_TENANT } from '@/config';
import { AppLogger } from '@/platform/log';
import { withTimeout } from '@/platform/timeout';

import type { LoginMethod } from './person';
import { byPhoneClock } from './sessionNeeds';
import { personSchema, tokenResponseSchema } from './sessionSchemas';

export const tenantHeader = { 'x-tenant': config.TENANT };

/** Adds the tenant and the JSON content type, unless the caller has set them. */
export function addDefaultHeaders(headers: Headers, body?: unknown) {
  // Only `fetch` itself can write the boundary of form data.
  if (!(body instanceof FormData) && !headers.has('content-type')) {
    headers.set('content-type', 'application/json');
  }
  if (!headers.has('x-tenant')) headers.set('x-tenant', config.TENANT);
  return headers;
}

/** `fetch` with the backend's default headers. It has no timeout of its own: call it inside `withTimeout`. */
export const customFetch = (url: string, options?: RequestInit) =>
  fetch(url, { ...options, headers: addDefaultHeaders(new Headers(options?.headers), options?.body) });

type JsonResponse = {
  status: number;
  ok: boolean;
  /** Milliseconds by which the phone's clock is ahead of the backend's; NaN when the backend doesn't tell the time. */
  clockLead: number;
  body: unknown;
};

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Sends a request and reads its body within the usual timeout. A body that isn't JSON is undefined. */
export const fetchJson = (url: string, options?: RequestInit): Promise<JsonResponse> =>
  withTimeout(async (signal) => {
    // Not the time of arrival: the phone may have slept meanwhile.
    const sentAt = Date.now();
    const response = await customFetch(url, { ...options, signal });
    const { status, ok, headers } = response;
    const clockLead = sentAt - Date.parse(headers.get('date') ?? '');
    return { status, ok, clockLead, body: parseJson(await response.text()) };
  });

/** The backend has answered, but not with what was asked. */
export class ResponseError extends Error {}

/** What a gateway answers while the backend is away or busy: the request may succeed later. */
const temporary = [408, 429, 502, 503, 504];

/** The body of a successful response. Its errors never quote a body, which may hold tokens or personal data. */
export function parseResponse<Schema extends v.GenericSchema>(
  schema: Schema,
  { status, ok, body }: JsonResponse,
) {
  if (!ok) throw new (temporary.includes(status) ? Error : ResponseError)(`Response with status ${status}`);
  const result = v.safeParse(schema, body);
  if (!result.success) throw new ResponseError('Unreadable response');
  return result.output;
}

let onUnauthorised: (accessToken: string) => Promise<unknown> = async () => {};

/** The store signs the citizen out when the backend refuses their token; this module can't import the store. */
export function setUnauthorisedHandler(handler: typeof onUnauthorised) {
  onUnauthorised = handler;
}

type Request = { url?: string; method?: string; body?: unknown; headers?: Record<string, string> };

const unauthorised = v.object({ statusCode: v.literal(401) });

/** One of the session's own calls, which bypass the request cache. */
async function exchange({ url = '', method, body, headers = {} }: Request) {
  const response = await fetchJson(`${config.BFA_URL}/${url}`, {
    method,
    headers,
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const accessToken = headers.Authorization?.replace(/^Bearer /, '');
  if (!response.ok && v.is(unauthorised, response.body) && accessToken) {
    await onUnauthorised(accessToken).catch((error: unknown) => AppLogger.error('Error logging out', error));
  }
  return response;
}

const sendRequest = async <Schema extends v.GenericSchema>({
  schema,
  ...request
}: Request & { schema: Schema }) => parseResponse(schema, await exchange(request));

// Signing in belongs to the build's own tenant, also after a demo build has switched.
const signInHeaders = { 'x-tenant': ORIGINAL_TENANT || config.TENANT };
const bearer = (accessToken: string) => ({ Authorization: `Bearer ${accessToken}` });

async function requestTokens(request: Request) {
  const response = await exchange({ ...request, headers: signInHeaders });
  return byPhoneClock(parseResponse(tokenResponseSchema, response), response.clockLead);
}

export const bfaClient = {
  authorization: {
    authorizationUrl: (loginMethod?: LoginMethod) =>
      sendRequest({
        url: 'authorization/authorizationUrl',
        method: 'POST',
        headers: signInHeaders,
        body: { loginMethod },
        schema: v.object({ originalAuthUrl: v.string(), resolvedAuthUrl: v.string() }),
      }),
    callback: ({ code, state }: { code: string; state: string }) =>
      requestTokens({
        url: `authorization/callback?code=${encodeURIComponent(code)}&state=${encodeURIComponent(state)}`,
        method: 'GET',
      }),
    refresh: (refreshToken: string) =>
      requestTokens({ url: 'authorization/refresh', method: 'POST', body: { refreshToken } }),
    /** A single-sign-on token for one web page. Take `accessToken` from `getAccessToken`. */
    ssoToken: (accessToken: string, ssoName: string) =>
      sendRequest({
        url: 'authorization/sso-token',
        method: 'POST',
        headers: bearer(accessToken),
        body: { ssoName },
        schema: v.object({ token: v.string() }),
      }),
  },
  users: {
    me: (accessToken: string) =>
      sendRequest({ url: 'v2/users/me', method: 'GET', headers: bearer(accessToken), schema: personSchema }),
  },
};
