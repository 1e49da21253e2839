import { createSlice } from '@reduxjs/toolkit';

/** Whether the citizen has enabled the yearly event's add-on. */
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
