import { sites } from '@/config/settings';
import { canOpenUrl } from '@/platform/links';
import { ensureProtocol, phoneUrl } from '@/shared/externalUrls';
import { composeMail, openOutside } from '@/shared/openOutside';

import { EventsLogger } from './logger';

export const portalUrl = ensureProtocol(sites.events);

export async function openWebsite(website: string) {
  if (!(await openOutside(ensureProtocol(website)))) EventsLogger.error('Error opening URL');
}

export async function openUitPasPage() {
  if (!(await openOutside(ensureProtocol(`${sites.uitpas}/wat-is-uitpas`))))
    EventsLogger.error('Error opening url');
}

/** Does nothing on a device that can't make calls. */
export async function dial(phone: string) {
  const url = phoneUrl(phone.replace(/^tel:/, ''));
  if (!(await canOpenUrl(url))) return;
  if (!(await openOutside(url))) EventsLogger.error('Link support error - phone number');
}

export async function mail(to: string) {
  if (!(await composeMail({ to }))) EventsLogger.error('Error opening Email URL');
}
