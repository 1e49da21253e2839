export { MAX_FONTSIZE_MULTIPLIER } from '@/platform/text/fontScales';

export const REM_BASE = 10;
/** Width of the centred column of content in landscape. */
export const LANDSCAPE_WIDTH = 500;

export const kestria = 'kestria';
export const demo = 'demo';

/** The single-sign-on name under which the web application's own pages recognise the citizen. */
export const webSsoName = 'cvt-webview';

/** The keys of the remote feature flags. */
export const GlobalFeatureFlags = [
  'cvt-toelatingen',
  'mijn-gegevens-verkiezingen',
  'cvt-dienstencheques',
  'cvt-app-galdrum',
] as const;
