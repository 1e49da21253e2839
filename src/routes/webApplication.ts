import config, { type TenantEmbed, webSsoName } from '@/config';
import { parseUrl } from '@/shared/parseUrl';

/**
 * The path and query of a URL within the web application, such as "/aanvragen?id=1". Undefined for any other URL,
 * including one that merely has the same prefix.
 */
export function webPath(href: string) {
  const url = parseUrl(href);
  const { origin, pathname } = new URL(config.WEB_URL);
  const root = pathname.replace(/\/$/, '');
  if (url?.origin !== origin || !`${url.pathname}/`.startsWith(`${root}/`)) return undefined;
  // Parsers disagree on where user info ends and the host begins.
  if (url.username || url.password) return undefined;
  return url.pathname.slice(root.length) + url.search;
}

export const isWebAppUrl = (href: string) => webPath(href) !== undefined;

/**
 * Whether a URL belongs to a single-sign-on client. Only then may it receive the citizen's token, since any link can
 * contain any URL. `others` adds services to the tenant's own, such as those that the backend lists.
 */
export function ownsSsoName(
  href: string,
  ssoName: string,
  others: Pick<TenantEmbed, 'url' | 'client'>[] = [],
) {
  if (ssoName === webSsoName && isWebAppUrl(href)) return true;
  const { origin, username, password } = parseUrl(href) ?? {};
  // A token substituted before the "@" could change the host.
  if (username || password) return false;
  const services = [...(config.embeds ?? []), ...others];
  return (
    !!origin && services.some(({ url, client }) => client === ssoName && parseUrl(url)?.origin === origin)
  );
}
