import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Which of the tenant's info messages the citizen has acted on or closed. */
export const messagesSlice = createSlice({
  name: 'messages',
  initialState: { shown: [] as string[], dismissed: [] as string[] },
  reducers: {
    markAsShown: (state, { payload }: PayloadAction<string>) => {
      state.shown.push(payload);
    },
    markAsDismissed: (state, { payload }: PayloadAction<string>) => {
      state.dismissed.push(payload);
    },
  },
});
