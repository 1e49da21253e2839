import config from '@/config';
import { sites } from '@/config/settings';
import { device } from '@/platform/device';
import { openOutside } from '@/shared/openOutside';

import { ProfileLogger } from './logger';

const appPage = (path: string) => `https://${sites.government}/mijn-civalto/${path}`;

export const openFaq = () => openOutside(config.faqUrl || appPage('veelgestelde-vragen'));

export const openAccessibilityStatement = () =>
  openOutside(appPage(`toegankelijkheidsverklaring-${device.system}`));

export async function openPrivacyPolicy() {
  if (config.privacyPolicy && !(await openOutside(config.privacyPolicy)))
    ProfileLogger.error('Error opening url');
}

export async function openBookingPage(url: string) {
  if (!(await openOutside(url))) ProfileLogger.error('Error opening URL');
}
