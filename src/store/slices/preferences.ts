import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { JobFilters } from '@/shared/records/jobs';

const initialState = {
  newsPreferences: { selectedPreferences: [] as string[], selectedTenants: [] as string[] },
  eventsPreferences: {
    selectedTypes: [] as string[],
    selectedAudienceTypes: [] as string[],
    selectedBenefits: [] as string[],
    selectedPrices: [] as string[],
  },
  jobPreferences: {} as JobFilters,
};

type Preferences = typeof initialState;

/** The citizen's content preferences. Setting one to undefined restores its initial value. */
export const preferencesSlice = createSlice({
  name: 'preferences',
  initialState,
  reducers: {
    setNewsPreferences: (state, { payload }: PayloadAction<Preferences['newsPreferences'] | undefined>) => {
      state.newsPreferences = payload || initialState.newsPreferences;
    },
    setEventsPreferences: (
      state,
      { payload }: PayloadAction<Preferences['eventsPreferences'] | undefined>,
    ) => {
      state.eventsPreferences = payload || initialState.eventsPreferences;
    },
    setJobsPreferences: (state, { payload }: PayloadAction<Preferences['jobPreferences'] | undefined>) => {
      state.jobPreferences = payload || initialState.jobPreferences;
    },
  },
});
