import * as v from 'valibot';

import config from '@/config';
import { isWebAppUrl } from '@/routes/webApplication';
import { lenient } from '@/shared/responseSchema';

export const TOKEN_PLACEHOLDER = '{token}';

/** The page that the screen was opened with, before the token is filled in. */
export type Embed = { url: string; ssoName?: string };

/** A route's params as a page gives them. */
export const routeParams = lenient(
  v.record(v.string(), v.pipe(v.union([v.string(), v.number(), v.boolean()]), v.transform(String))),
);

export function routeLink(route: string, params: Record<string, string> = {}) {
  const query = new URLSearchParams(params).toString();
  return `${config.SCHEME}://${route}${query && `?${query}`}`;
}

export const embedLink = ({ url, ssoName }: Embed) =>
  `${config.SCHEME}://embed?url=${encodeURIComponent(url)}${ssoName ? `&ssoName=${encodeURIComponent(ssoName)}` : ''}`;

const navigateRequest = v.variant('type', [
  v.object({ type: v.literal('back') }),
  v.object({ type: v.picklist(['external', 'embed']), url: v.string() }),
  v.object({ type: v.literal('cvt'), route: v.string(), params: routeParams }),
]);

export type EmbedNavigation =
  | { kind: 'goBack' }
  | { kind: 'openExternal' | 'openAppLink' | 'refuse'; url: string }
  | { kind: 'pushEmbed'; params: Embed & { backLabel: string } };

/** A page of the web application opens signed in: `openURL` fills in the placeholder. */
function externalUrl(address: string) {
  const decoded = decodeURI(address);
  if (!isWebAppUrl(decoded) || decoded.includes(TOKEN_PLACEHOLDER)) return decoded;
  const url = new URL(decoded);
  url.searchParams.append('token', TOKEN_PLACEHOLDER);
  return decodeURI(url.href);
}

/** Decides what a page's `navigate` message does; undefined for nothing. Throws on an invalid URL. */
export function decideEmbedNavigation(
  payload: unknown,
  embed: Embed,
  { backLabel, backToTab }: { backLabel: string; backToTab: string },
): EmbedNavigation | undefined {
  const { success, output: request } = v.safeParse(navigateRequest, payload);
  if (!success) return undefined;
  switch (request.type) {
    case 'back':
      return { kind: 'goBack' };
    case 'external':
      return { kind: 'openExternal', url: externalUrl(request.url) };
    case 'cvt':
      return {
        kind: 'openAppLink',
        url: routeLink(request.route, { backLabel, backToTab, ...request.params }),
      };
    case 'embed': {
      const { href: url, origin } = new URL(request.url, embed.url);
      if (origin !== new URL(embed.url).origin) return { kind: 'refuse', url };
      return { kind: 'pushEmbed', params: { url, ssoName: embed.ssoName, backLabel } };
    }
  }
}
