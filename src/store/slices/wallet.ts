import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type WalletState = {
  hasCompletedFirstUse: boolean;
  /** The citizen's choice for the wallet's lock. */
  hasEnabledBiometrics: 'undetermined' | 'enabled' | 'disabled';
  hasUnlockedWallet: boolean;
  /** The kind of lock that the phone supports, as the wallet's check reports it. */
  availableBiometry: string;
};

const initialState: WalletState = {
  hasCompletedFirstUse: false,
  hasEnabledBiometrics: 'undetermined',
  hasUnlockedWallet: false,
  availableBiometry: 'undetermined',
};

export const walletSlice = createSlice({
  name: 'wallet',
  initialState,
  reducers: {
    complete: (state) => {
      state.hasCompletedFirstUse = true;
    },
    reset: (state) => {
      state.hasCompletedFirstUse = false;
    },
    enabled: (state) => {
      state.hasEnabledBiometrics = 'enabled';
    },
    disabled: (state) => {
      state.hasEnabledBiometrics = 'disabled';
    },
    lock: (state) => {
      state.hasUnlockedWallet = false;
    },
    unlock: (state) => {
      state.hasUnlockedWallet = true;
    },
    setAvailableBiometry: (state, { payload }: PayloadAction<string | undefined>) => {
      if (payload) state.availableBiometry = payload;
    },
  },
});
