import { bindActionCreators } from '@reduxjs/toolkit';

import { useAppDispatch, useAppSelector } from '../hooks';
import { onboardingSlice } from '../slices/onboarding';

const { complete, reset, completeOnAppLaunch } = onboardingSlice.actions;

export function useOnboarding() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ onboarding }) => onboarding);
  const actions = { completeOnboarding: complete, resetOnboarding: reset, completeOnAppLaunch };
  return { ...state, ...bindActionCreators(actions, dispatch) };
}
