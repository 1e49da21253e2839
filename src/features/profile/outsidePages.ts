import config from '@/config';
import { sites } from '@/config/settings';
import { device } from '@/platform/device';
import { openOutside } from '@/shared/openOutside';

const appPage = (path: string) => `https://${sites.government}/mijn-civalto/${path}`;

export const openFaq = () => openOutside(config.faqUrl || appPage('veelgestelde-vragen'));

export const openAccessibilityStatement = () =>
  openOutside(appPage(`toegankelijkheidsverklaring-${device.system}`));

export const openPrivacyPolicy = () => config.privacyPolicy && openOutside(config.privacyPolicy);
