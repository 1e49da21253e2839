import { pageHosts } from '@/config/settings';
import type { WebviewParams } from '@/routes/params/webview';
import { isWebAppUrl, webPath } from '@/routes/webApplication';
import { parseUrl } from '@/shared/parseUrl';

import { isHttpUrl } from '../urls';

const downloadPaths = [
  'certificate/download',
  'file/download',
  'vaccination/certificates',
  'vaccination/invite',
  'expropriation/download',
];
const errorPages = [
  'session-failed',
  'limited-access',
  'minor-warning',
  'session-expired',
  'unsupported-browser',
];

const isWebAppUrlWith = (parts: string[], url: string) =>
  isWebAppUrl(url) && parts.some((part) => url.includes(part));

export function urlShouldBeIgnored(url?: string) {
  if (!url || url === 'about:blank') return true;
  const authority = /^https?:\/\/([^/]*)/.exec(url)?.[1] ?? '';
  return pageHosts.ignored.some((host) => authority.includes(host));
}

export const urlMatchesPdf = (url: string) => isWebAppUrlWith(downloadPaths, url);
export const urlMatchesErrorPage = (url: string) => isWebAppUrlWith(errorPages, url);
export const urlMatchesEbox = (url: string) => !!webPath(url)?.startsWith('/brievenbus/documenten');
export const urlMatchesCvtWebview = (url: string) => !!webPath(url)?.startsWith('/app');

const isFormHost = (name: string) =>
  pageHosts.formFlow.some((host) => name === host || name.endsWith(`.${host}`));
const isPaymentHost = (name: string) =>
  pageHosts.payment.some((host) => name === host || name === `beta-${host}`);

/** Over http, anyone on the citizen's network could pose as a form host. */
export function isFormOrigin(origin: string) {
  const { protocol, hostname = '' } = parseUrl(origin) ?? {};
  return protocol === 'https:' && isFormHost(hostname);
}

/** Whether a URL stays inside the app when the `shown` page leads to it. For a form, it throws on an invalid URL. */
export function urlMatchesWebview(url: string, shown: Pick<WebviewParams, 'url' | 'type'>) {
  if (shown.type === 'service-request') {
    const { host, hostname } = new URL(url);
    const isSameHost = host === new URL(shown.url).host;
    if (isHttpUrl(url) && (isSameHost || isFormHost(hostname) || isPaymentHost(hostname))) return true;
  }
  return urlMatchesCvtWebview(url);
}
