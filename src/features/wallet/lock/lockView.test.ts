import { lockView } from './lockView';

const open = {
  availableBiometry: 'FaceID',
  hasCompletedFirstUse: true,
  hasEnabledBiometrics: 'enabled',
  hasUnlockedWallet: true,
} as const;

test.each([
  [{}, 'unlocked'],
  [{ hasUnlockedWallet: false }, 'locked'],
  [{ hasEnabledBiometrics: 'disabled' }, 'lockRequired'],
  [{ hasEnabledBiometrics: 'undetermined' }, 'lockRequired'],
  [{ availableBiometry: 'none_enrolled' }, 'lockRequired'],
  [{ availableBiometry: 'denied' }, 'lockRequired'],
  [{ availableBiometry: 'denied', hasCompletedFirstUse: false }, 'firstUse'],
  [{ availableBiometry: 'none_available', hasCompletedFirstUse: false }, 'unavailable'],
] as const)('an open wallet with %j shows %s', (change, view) =>
  expect(lockView({ ...open, ...change })).toBe(view),
);
