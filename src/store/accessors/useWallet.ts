import { useAppSelector } from '../hooks';
import { walletSlice } from '../slices/wallet';
import { useActions } from './useActions';

const { complete, reset, enabled, disabled, lock, unlock, setAvailableBiometry } = walletSlice.actions;

const actions = {
  completeFirstUse: complete,
  resetFirstUse: reset,
  enableBiometrics: enabled,
  disableBiometrics: disabled,
  lockWallet: lock,
  unlockWallet: unlock,
  setAvailableBiometry,
};

const usableKinds = ['TouchID', 'FaceID', 'Credentials', 'Biometrics', 'Fingerprint'];

/** The wallet's lock and first use. */
export function useWallet() {
  const state = useAppSelector(({ wallet }) => wallet);
  const isBiometricsAvailable = usableKinds.includes(state.availableBiometry);
  return { ...state, isBiometricsAvailable, ...useActions(actions) };
}
