import { createSlice } from '@reduxjs/toolkit';

export const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState: {
    completed: false,
    /** Some start found the first use already finished: only then do one-time offers show. */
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
