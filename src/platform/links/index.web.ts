import Constants from 'expo-constants';

import { add, answers, links, opened, startedWith } from '../simulated';
import { openWindow } from '../simulated/windows';
import type { Links } from './types';

const ownSchemes = [Constants.expoConfig?.scheme ?? []].flat().map((scheme) => `${scheme}:`);

const isSupported = (url: URL) => !answers.unsupportedSchemes?.includes(url.protocol.slice(0, -1));

export const canOpenUrl: Links['canOpenUrl'] = async (url) => URL.canParse(url) && isSupported(new URL(url));

/** The app's own pages: the local backend serves the web application there. */
const isClaimed = ({ origin, pathname }: URL) => origin === location.origin && pathname.startsWith('/web');

export const openWithSystem: Links['openWithSystem'] = async (href) => {
  const url = new URL(href);
  if (!isSupported(url)) throw new Error('No app opens this URL');
  // As on Android, whichever system is simulated.
  if (isClaimed(url)) return links.send(href);
  // Other schemes are only recorded: the simulated phone makes no calls, and a browser would block on a prompt.
  if (/^https?:$/.test(url.protocol)) return openInBrowser(href);
  add(opened, href);
  if (ownSchemes.includes(url.protocol)) links.send(href);
};

export const openInBrowser: Links['openInBrowser'] = async (href) => {
  add(opened, href);
  openWindow(new URL(href));
};

export const openBrowserSheet: Links['openBrowserSheet'] = openInBrowser;

export const initialLink: Links['initialLink'] = async () => startedWith('link') ?? null;
export const subscribeToLinks: Links['subscribeToLinks'] = links.subscribe;
