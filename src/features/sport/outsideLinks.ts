/*
 * Opens a club's website, route or mail outside the app. Failures are logged and not returned, so
 * callers can't tell whether a link opened.
 */
import { device } from '@/platform/device';
import { canOpenUrl } from '@/platform/links';
import { ensureProtocol, mapsUrl } from '@/shared/externalUrls';
import { composeMail, openOutside } from '@/shared/openOutside';

import { SportLogger } from './logger';

export async function openWebsite(website: string) {
  if (!(await openOutside(ensureProtocol(website)))) SportLogger.error('Error opening link');
}

export async function openRoutePlanner(address: string) {
  const url = mapsUrl(address);
  SportLogger.info('OS:', device.system, ' - maps url:', url);
  // The URL is opened only after canOpenUrl agrees; a refusal at either step ends in the same log
  // entry.
  const isOpened = (await canOpenUrl(url)) && (await openOutside(url));
  if (!isOpened) SportLogger.error('Link support error - address');
}

export async function openReportMail(mail: { to: string; subject: string }) {
  if (!(await composeMail(mail))) SportLogger.error('Link support error - email');
}
