import { useFlags } from '@/platform/flags';

import { GlobalFeatureFlags } from './constants';

type RemoteFeatures = Record<(typeof GlobalFeatureFlags)[number], unknown>;

/** The remote flags that the app knows; one that the service doesn't deliver has no value, which means off. */
export function useFeatures(): RemoteFeatures {
  const flags = useFlags();
  return Object.fromEntries(GlobalFeatureFlags.map((key) => [key, flags[key]])) as RemoteFeatures;
}
