import * as v from 'valibot';

import config, { webSsoName } from '@/config';
import type { ServiceRequest } from '@/shared/records/webview';

import { bfaClient, fetchJson, parseResponse } from './client';

/** Fetches the token that signs the citizen in to the web application. */
export const fetchWebviewToken = async (accessToken: string) =>
  (await bfaClient.authorization.ssoToken(accessToken, webSsoName)).token;

/** The payload of a JSON Web Token, without checking its signature: the backend does that. */
function payloadOf(token: string): { accessToken?: string } {
  const part = token.split('.')[1] ?? '';
  const bytes = Uint8Array.from(atob(part.replace(/-/g, '+').replace(/_/g, '/')), (char) =>
    char.charCodeAt(0),
  );
  return JSON.parse(new TextDecoder().decode(bytes));
}

/** The URL at which the web application shows the form of a service request. */
export async function generateServiceRequestWebviewUrl(
  { links, sso }: ServiceRequest,
  embedState: object = {},
  accessToken = '',
): Promise<string> {
  const claim = payloadOf(accessToken).accessToken;
  if (!links?.embed) throw new Error('Missing embed link while generating service request webview URL');
  if (!claim) throw new Error('Missing access token while generating service request webview URL');
  const response = await fetchJson(`${config.WEB_URL}/api/forms/embed`, {
    method: 'POST',
    headers: { authorization: `Bearer ${claim}` },
    body: JSON.stringify({
      link: {
        href: links.embed,
        audience: sso?.audience,
        ssoTokenRegistrationApi: links.ssoTokenRegistrationApi,
      },
      embedState,
    }),
  });
  return parseResponse(v.object({ redirectUri: v.string() }), response).redirectUri;
}
