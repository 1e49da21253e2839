import config, { type TenantEmbed } from '@/config';

function parse(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/**
 * What an address of the web application names in it, such as "/aanvragen?id=1". Nothing for any other address, also
 * for one that merely begins with the same letters.
 */
export function webPath(address: string) {
  const url = parse(address);
  const { origin, pathname } = new URL(config.WEB_URL);
  const root = pathname.replace(/\/$/, '');
  if (url?.origin !== origin || !`${url.pathname}/`.startsWith(`${root}/`)) return undefined;
  return url.pathname.slice(root.length) + url.search;
}

export const isWebAddress = (address: string) => webPath(address) !== undefined;

/** The name under which the web application's own pages recognise the citizen. */
export const webSsoName = 'cvt-webview';

/**
 * Whether an address belongs to a single-sign-on name. Only then may it receive the citizen's token: links from
 * anywhere can name any address. `others` are services beside the tenant's own, such as those the backend lists.
 */
export function ownsSsoName(
  address: string,
  ssoName: string,
  others: Pick<TenantEmbed, 'url' | 'client'>[] = [],
) {
  if (ssoName === webSsoName && isWebAddress(address)) return true;
  const origin = parse(address)?.origin;
  const services = [...(config.embeds ?? []), ...others];
  return !!origin && services.some(({ url, client }) => client === ssoName && parse(url)?.origin === origin);
}
