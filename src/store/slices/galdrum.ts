import { createSlice } from '@reduxjs/toolkit';

/** The yearly event's add-on: the citizen has switched it on. */
export const galdrumSlice = createSlice({
  name: 'galdrum',
  initialState: { active: false },
  reducers: {
    activate: (state) => {
      state.active = true;
    },
    reset: (state) => {
      state.active = false;
    },
  },
});
