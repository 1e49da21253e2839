import { device } from '@/platform/device';

// By default all services share one origin. The browser build uses the one that serves it.
const origin = process.env.EXPO_PUBLIC_ORIGIN ?? device.origin ?? 'https://mijn.example.org';

/** What differs between builds. `.env.example` lists every setting. */
export const buildSettings = {
  /** The backend's URL, without a trailing slash. */
  BFA_URL: process.env.EXPO_PUBLIC_BFA_URL ?? `${origin}/bfa`,
  /** The web application whose pages open inside the app. */
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL ?? `${origin}/web`,
  TENANT: process.env.EXPO_PUBLIC_TENANT ?? 'korvaal',
  /** The scheme of the app's own links. */
  SCHEME: process.env.EXPO_PUBLIC_SCHEME ?? 'mijncivalto',
  FLAGS_URL: process.env.EXPO_PUBLIC_FLAGS_URL ?? `${origin}/flags`,
  FLAGS_CLIENT_KEY: process.env.EXPO_PUBLIC_FLAGS_CLIENT_KEY ?? '',
  FLAGS_CONTEXT_KEY: process.env.EXPO_PUBLIC_FLAGS_CONTEXT_KEY ?? 'mijn-civalto',
  IOS_APP_NAME: process.env.EXPO_PUBLIC_IOS_APP_NAME ?? 'Korvaal',
  /** Fallbacks for the yearly event's URL and single-sign-on name, when its feature flag has none. */
  GALDRUM_URL: process.env.EXPO_PUBLIC_GALDRUM_URL ?? `${origin}/web/galdrum`,
  GALDRUM_CLIENT: process.env.EXPO_PUBLIC_GALDRUM_CLIENT ?? 'galdrum',
  CHAT_7368_URL: process.env.EXPO_PUBLIC_CHAT_URL ?? origin,
};

export type BuildSettings = typeof buildSettings;

// Secrets stay out of the configuration, which is stored unencrypted.
/** Encrypts the stored state of builds that must read what earlier builds wrote. */
export const stateKey = process.env.EXPO_PUBLIC_STATE_KEY;

/** External websites as the texts display them, without a scheme. */
export const sites = {
  government: process.env.EXPO_PUBLIC_GOVERNMENT_SITE ?? 'kestria.example.org',
  news: process.env.EXPO_PUBLIC_NEWS_SITE ?? 'kestria.example.org/nieuws',
  serviceVouchers: process.env.EXPO_PUBLIC_SERVICE_VOUCHERS_SITE ?? 'dienstencheques.example.org',
  events: process.env.EXPO_PUBLIC_EVENTS_SITE ?? 'uitinkestria.example.org',
  uitpas: process.env.EXPO_PUBLIC_UITPAS_SITE ?? 'uitpas.example.org',
  jobs: process.env.EXPO_PUBLIC_JOBS_SITE ?? 'jobra.example.org',
  libraryNetwork: process.env.EXPO_PUBLIC_LIBRARY_NETWORK_SITE ?? 'cultuurconnect.example.org',
  libraryPrivacy: process.env.EXPO_PUBLIC_LIBRARY_PRIVACY_SITE ?? 'bibliotheek.example.org/privacyverklaring',
  ebox: process.env.EXPO_PUBLIC_EBOX_SITE ?? 'ebox.example.org',
  sport: process.env.EXPO_PUBLIC_SPORT_SITE ?? 'sport.kestria.example.org',
};

/** Where citizens report wrong or missing sport data. */
export const sportMailboxes = {
  clubs: process.env.EXPO_PUBLIC_SPORT_CLUBS_MAILBOX ?? 'sportclubs@example.org',
  locations: process.env.EXPO_PUBLIC_SPORT_LOCATIONS_MAILBOX ?? 'sportinfrastructuur@example.org',
};

/** Serves its images only to requests with the backend as referer. */
export const assetHost = process.env.EXPO_PUBLIC_ASSET_HOST ?? 'assets.example.org';

const hostList = (setting: string) => setting.split(',').flatMap((host) => host.trim() || []);

/** Third-party hosts that web pages load. */
export const pageHosts = {
  /** Loads of the captcha service are refused without opening the browser. */
  ignored: hostList(process.env.EXPO_PUBLIC_CAPTCHA_HOSTS ?? 'captcha.example.org'),
  /** A request form may continue on these hosts and their subdomains. */
  formFlow: hostList(process.env.EXPO_PUBLIC_FORM_HOSTS ?? 'attesten.example.org,formulieren.example.org'),
  /** A request form may continue on these hosts, also with "beta-" in front. */
  payment: hostList(process.env.EXPO_PUBLIC_PAYMENT_HOSTS ?? 'app.betalen.example.org'),
};

/** The browser build plays the local backend's sample video in their place. */
const samplePlayers = device.origin && `${device.origin}/web/players`;

/** The players of the two services whose videos an article can embed. */
export const videoPlayers = {
  youtube: process.env.EXPO_PUBLIC_YOUTUBE_PLAYER_URL ?? samplePlayers ?? 'https://www.youtube-nocookie.com',
  vimeo: process.env.EXPO_PUBLIC_VIMEO_PLAYER_URL ?? samplePlayers ?? 'https://player.vimeo.com',
};
