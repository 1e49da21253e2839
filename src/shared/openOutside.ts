import config from '@/config';
import { buildSettings } from '@/config/settings';
import { openBrowserSheet, openInBrowser, openWithSystem } from '@/platform/links';
import { AppLogger } from '@/platform/log';

import { parseUrl } from './parseUrl';

const webSchemes = ['http', 'https'];
const appSchemes = ['mailto', 'tel', 'geo', 'market', 'itms-apps', 'cvt', 'cvtapp'];

/** Whether the app's verified links, which `app.config.ts` sets up, include the URL. */
function isClaimed(href: string) {
  const url = parseUrl(href);
  const { origin, pathname } = new URL(buildSettings.WEB_URL);
  return url?.origin === origin && url.pathname.startsWith(pathname.replace(/\/$/, ''));
}

/** Opens a URL outside the app, whatever its scheme. Rejects when that fails. */
export const openUnchecked = (url: string) => (isClaimed(url) ? openInBrowser(url) : openWithSystem(url));

async function openChecked(url: string, schemes: string[], open: (url: string) => Promise<void>) {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  if (!scheme || !schemes.includes(scheme)) {
    AppLogger.error('Link support error: refused the scheme', scheme ?? 'unknown');
    return false;
  }
  try {
    await open(url);
    return true;
  } catch (error) {
    // The URL itself may contain a token.
    AppLogger.error('Link support error: could not open the scheme', scheme, (error as Error).name);
    return false;
  }
}

/**
 * Opens a URL in another app, and refuses URLs that could do more than open a page, a call, a message or a map.
 * Like the functions below it never rejects: a failure is logged and resolves to false.
 */
export const openOutside = (url: string) =>
  openChecked(url, [...webSchemes, ...appSchemes, config.SCHEME.toLowerCase()], openUnchecked);

/** Opens a web page in a browser sheet above the app. */
export const openInAppBrowser = (url: string) => openChecked(url, webSchemes, openBrowserSheet);

/** Starts a message in the citizen's mail app. `to` is an email address or a "mailto:" link. */
export function composeMail({ to, subject }: { to: string; subject?: string }) {
  const address = to.replace(/^.*mailto:|\?.*$/gi, '').trim();
  const query = subject ? `?subject=${encodeURIComponent(subject)}` : '';
  return openOutside(`mailto:${encodeURIComponent(address).replaceAll('%40', '@')}${query}`);
}
