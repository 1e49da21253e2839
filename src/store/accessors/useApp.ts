import { bindActionCreators } from '@reduxjs/toolkit';

import { useAppDispatch, useAppSelector } from '../hooks';
import { appSlice } from '../slices/app';

const { setCanCollectUserData, addToSeenModals, toggleDebugMode, setDebugImageQuality, reset } =
  appSlice.actions;

/** Consent, one-time screens, the offered update and the debug aids. */
export function useApp() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ app }) => app);
  const actions = {
    setCanCollectUserData,
    addToSeenModals,
    toggleDebugMode,
    setDebugImageQuality,
    resetApp: reset,
  };
  return { ...state, ...bindActionCreators(actions, dispatch) };
}
