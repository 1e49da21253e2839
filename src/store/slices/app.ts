import semver from 'semver/functions/satisfies';

import config, { isFeatureEnabled } from '@/config';
import { setCollecting as setAnalytics } from '@/platform/analytics';
import { lookUpStoreVersion, type StoreVersion } from '@/platform/appStore';
import { setCollecting as setCrashReports } from '@/platform/crash';
import { device } from '@/platform/device';
import { withTimeout } from '@/platform/timeout';
import { FeatureFlags } from '@/shared/enums';

import { createAsyncSlice } from '../createAsyncSlice';

export type AppUpdate = StoreVersion & { force: boolean };
export type DebugImage = { maxWidth: number; maxHeight: number; quality: number };

export type AppState = {
  /** The citizen's consent to crash reports and usage analytics. */
  canCollectUserData: boolean;
  /** One-time screens already shown. */
  seenModals: string[];
  appUpdate: false | AppUpdate;
  debug: { enabled: boolean; image: DebugImage };
};

const initialState: AppState = {
  canCollectUserData: false,
  seenModals: [],
  appUpdate: false,
  debug: { enabled: false, image: { maxWidth: 4000, maxHeight: 4000, quality: 0.3 } },
};

/** Crash reports follow the consent alone; analytics also need the tenant's feature. */
export function applyConsent(canCollect: boolean) {
  setCrashReports(canCollect);
  setAnalytics(canCollect && isFeatureEnabled(FeatureFlags.COLLECT_USER_DATA));
}

export const mustUpdate = (installed: string, range = config.forceUpgrade) =>
  !!range && semver(installed, range);

/** Test and demo builds are looked up under their production bundle id. */
const storeBundleId = (bundleId: string) =>
  bundleId.replace('.beta', '').replace('.tni', '').replace('.demo', '.kestria');

export const appSlice = createAsyncSlice({
  name: 'app',
  initialState,
  reducers: (create) => ({
    /** Asks the app store for a newer version. */
    init: create.asyncThunk(
      async (): Promise<AppState['appUpdate']> => {
        const answer = await withTimeout(() =>
          lookUpStoreVersion({
            bundleId: storeBundleId(device.bundleId),
            country: device.system === 'android' ? 'beNL' : 'be',
          }),
        );
        return answer.needsUpdate && { ...answer, force: mustUpdate(device.appVersion) };
      },
      {
        fulfilled: (state, { payload }) => {
          state.appUpdate = payload;
        },
      },
    ),
    setCanCollectUserData: create.reducer<boolean>((state, { payload }) => {
      state.canCollectUserData = payload;
    }),
    addToSeenModals: create.reducer<string>((state, { payload }) => {
      state.seenModals.push(payload);
    }),
    toggleDebugMode: create.reducer<boolean | 'reset'>((state, { payload }) => {
      state.debug.enabled = payload === 'reset' ? initialState.debug.enabled : payload;
    }),
    setDebugImageQuality: create.reducer<DebugImage | 'reset'>((state, { payload }) => {
      state.debug.image = payload === 'reset' ? initialState.debug.image : payload;
    }),
    reset: create.reducer(() => initialState),
  }),
});

export const { init, setCanCollectUserData, addToSeenModals, toggleDebugMode, setDebugImageQuality, reset } =
  appSlice.actions;
