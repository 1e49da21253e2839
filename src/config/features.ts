import { useFlags } from '@/platform/flags';

import { GlobalFeatureFlags } from './constants';

type RemoteFeatures = Record<(typeof GlobalFeatureFlags)[number], unknown>;

/** The remote feature flags. A flag that the service doesn't return is undefined, which means off. */
export function useFeatures(): RemoteFeatures {
  const flags = useFlags();
  return Object.fromEntries(GlobalFeatureFlags.map((key) => [key, flags[key]])) as RemoteFeatures;
}
