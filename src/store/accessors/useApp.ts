import { bindActionCreators } from '@reduxjs/toolkit';

import { useAppDispatch, useAppSelector } from '../hooks';
import { appSlice } from '../slices/app';

const { setCanCollectUserData, addToSeenModals, toggleDebugMode, setDebugImageQuality, reset } =
  appSlice.actions;

/** Accessor for consent, one-time modals, the available update and debug settings. */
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
