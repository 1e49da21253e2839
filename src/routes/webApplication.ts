import config, { type TenantEmbed, webSsoName } from '@/config';
import { parseAddress } from '@/shared/parseAddress';

/**
 * What an address of the web application names in it, such as "/aanvragen?id=1". Nothing for any other address, also
 * for one that merely begins with the same letters.
 */
export function webPath(address: string) {
  const url = parseAddress(address);
  const { origin, pathname } = new URL(config.WEB_URL);
  const root = pathname.replace(/\/$/, '');
  if (url?.origin !== origin || !`${url.pathname}/`.startsWith(`${root}/`)) return undefined;
  return url.pathname.slice(root.length) + url.search;
}

export const isWebAddress = (address: string) => webPath(address) !== undefined;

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
  const origin = parseAddress(address)?.origin;
  const services = [...(config.embeds ?? []), ...others];
  return (
    !!origin && services.some(({ url, client }) => client === ssoName && parseAddress(url)?.origin === origin)
  );
}
