import config from '@/config';
import { device } from '@/platform/device';
import { isWebAppUrl } from '@/routes/webApplication';
import { parseUrl } from '@/shared/parseUrl';

export const isHttpUrl = (url: string) => /^https?:$/.test(parseUrl(url)?.protocol ?? '');

/** Whether a frame can show this URL: a page of the web, or content of its own page, such as `about:srcdoc`. */
export const isFrameUrl = (url: string) => /^(https?|about|blob|data):/i.test(url);

/** These run code, access the phone's files or mean nothing outside the page. Other schemes belong to other apps. */
const refusedSchemes = ['javascript:', 'data:', 'file:', 'content:', 'intent:', 'blob:', 'about:'];

/** Whether a page may have the system open this URL. */
export const mayOpenOutside = ({ protocol }: URL) => !refusedSchemes.includes(protocol);

export function withToken(address: string, token?: string) {
  const url = new URL(address);
  if (token) url.searchParams.set('token', token);
  return url.href;
}

/** The URL to load. A page of the web application also gets the tenant, the app's version and the sign-in state. */
export function prepareUrl(address: string, token?: string) {
  if (!isWebAppUrl(address)) return address;
  const url = new URL(address);
  if (!url.searchParams.has('widget')) url.searchParams.set('widget', config.widgetId);
  url.searchParams.set('cvtAppVersion', device.appVersion);
  url.searchParams.delete('token');
  return withToken(url.href, token);
}

/** For logs. Works on the text, since the URL may be one that can't be parsed. */
export const withoutToken = (url: string) =>
  url.replace(/([?&])(token=[^&#]*&?)+/g, '$1').replace(/[?&]$/, '');
