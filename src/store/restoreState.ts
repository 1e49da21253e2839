import { device } from '@/platform/device';

import { rootReducer, type RootState } from './reducer';
import { mustUpdate } from './slices/app';

/** The state to start with: what was stored, with start values where an earlier version had no field yet. */
export function restoreState(stored: Record<string, unknown>): RootState {
  const initial = rootReducer(undefined, { type: 'start' });
  const restored = Object.fromEntries(
    Object.entries(initial).map(([name, section]) => [name, { ...section, ...(stored[name] as object) }]),
  ) as RootState;
  // A refresh that was under way when the app ended will never report back.
  restored.user.isRefreshing = false;
  // Whoever opens the app now must unlock the wallet anew.
  restored.wallet.hasUnlockedWallet = false;
  const { appUpdate } = restored.app;
  // The citizen may have installed the update since.
  if (appUpdate) restored.app.appUpdate = { ...appUpdate, force: mustUpdate(device.appVersion) };
  return restored;
}
