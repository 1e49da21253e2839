import { openStore } from '@/platform/storage';

import { demo, kestria } from './constants';
import { korvaal } from './korvaal';
import { loadConfiguration } from './load';
import { buildSettings } from './settings';

export {
  demo,
  GlobalFeatureFlags,
  kestria,
  LANDSCAPE_WIDTH,
  MAX_FONTSIZE_MULTIPLIER,
  REM_BASE,
  webSsoName,
} from './constants';
export { useFeatures } from './features';
export { STORAGE_KEYS, type TenantConfig, withServerRecord } from './load';
export { isRecord, type TenantEmbed, type TenantRecord } from './record';

/** Holds the configuration and its overrides; a change takes effect at the next start. */
export const storage = openStore();

/** The tenant of the build itself, whatever tenant a demo build has switched to. */
export const ORIGINAL_TENANT = buildSettings.TENANT;

const { build, config } = loadConfiguration(storage, korvaal, buildSettings);

/** The base into which the backend's tenant record is merged. */
export const buildConfiguration = build;

export const isKestria = () => config.TENANT === kestria;
export const isDemo = () => config.TENANT === demo;

/** True when the tenant has at least one of the features. */
export const isFeatureEnabled = (...features: string[]) =>
  features.some((feature) => config.features.includes(feature));

/** The configuration of this run; it never changes while the app runs. */
export default config;
