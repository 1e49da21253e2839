import type { RootState } from '@/store';

export type LockView = 'unavailable' | 'firstUse' | 'lockRequired' | 'locked' | 'unlocked';

/** The phone has a lock that can only be made usable in its settings. */
export const needsDeviceSettings = (biometry: string) =>
  biometry === 'none_enrolled' || biometry === 'denied';

export function lockView(state: RootState['wallet']): LockView {
  if (state.availableBiometry === 'none_available') return 'unavailable';
  if (!state.hasCompletedFirstUse) return 'firstUse';
  if (needsDeviceSettings(state.availableBiometry) || state.hasEnabledBiometrics !== 'enabled')
    return 'lockRequired';
  return state.hasUnlockedWallet ? 'unlocked' : 'locked';
}

export function firstUseVariant(biometry: string) {
  if (biometry === 'none_available') return 'unavailable';
  return needsDeviceSettings(biometry) ? 'settings' : 'locked';
}
