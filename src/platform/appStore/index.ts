import coerce from 'semver/functions/coerce';
import isLater from 'semver/functions/gt';

import { device } from '../device';
import type { AppStore } from './types';

export type { StoreVersion } from './types';

type App = Parameters<AppStore['lookUpStoreVersion']>[0];

async function ask(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The app store lookup failed with status ${response.status}`);
  return response;
}

async function askAppStore({ bundleId, country }: App) {
  const response = await ask(`https://itunes.apple.com/lookup?bundleId=${bundleId}&country=${country}`);
  const { results } = (await response.json()) as { results: { version: string; trackViewUrl: string }[] };
  return { version: results[0]?.version, url: results[0]?.trackViewUrl };
}

/** This store has no lookup API. Its page's data holds the version as the only one in triple brackets. */
async function askPlayStore({ bundleId, country }: App) {
  const url = `https://play.google.com/store/apps/details?id=${bundleId}`;
  // The country code may include a language, as in "beNL".
  const page = await (await ask(`${url}&gl=${country.slice(0, 2)}`)).text();
  return { version: page.match(/\[\[\["(\d+(?:\.\d+)+)"\]\]/)?.[1], url };
}

export const lookUpStoreVersion: AppStore['lookUpStoreVersion'] = async (app) => {
  const { version, url } = await (device.system === 'ios' ? askAppStore(app) : askPlayStore(app));
  const latest = coerce(version);
  const installed = coerce(device.appVersion);
  if (!latest || !installed || !version || !url) throw new Error('The app store returned no version');
  return { needsUpdate: isLater(latest, installed), url, latestVersion: version };
};
