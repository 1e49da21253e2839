import { createSlice } from '@reduxjs/toolkit';

export const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState: {
    completed: false,
    /** Onboarding was already completed at some launch. One-time modals show only from then on. */
    completedOnAppLaunch: false,
  },
  reducers: {
    complete: (state) => {
      state.completed = true;
    },
    reset: (state) => {
      state.completed = false;
    },
    completeOnAppLaunch: (state) => {
      state.completedOnAppLaunch = true;
    },
  },
});
