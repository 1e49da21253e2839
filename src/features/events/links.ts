/*
 * Opens websites and phone numbers outside the app, after making a full url of the given text.
 */
import { sites } from '@/config/settings';
import { canOpenUrl } from '@/platform/links';
import { ensureProtocol, phoneUrl } from '@/shared/externalUrls';
import { openOutside } from '@/shared/openOutside';

export const portalUrl = ensureProtocol(sites.events);

export const openWebsite = (website: string) => openOutside(ensureProtocol(website));

/** Does nothing on a device that can't make calls. */
export async function dial(phone: string) {
  // The number may already start with "tel:", which is cut off before `phoneUrl` builds the url.
  const url = phoneUrl(phone.replace(/^tel:/, ''));
  if (await canOpenUrl(url)) await openOutside(url);
}
