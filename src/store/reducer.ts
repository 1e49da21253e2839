import { combineReducers, isAnyOf, type UnknownAction } from '@reduxjs/toolkit';

import { apiSlice } from './api';
import { appSlice } from './slices/app';
import { appointmentSlice } from './slices/appointment';
import { chatSlice } from './slices/chat';
import { galdrumSlice } from './slices/galdrum';
import { messagesSlice } from './slices/messages';
import { notificationSettingsSlice } from './slices/notificationSettings';
import { onboardingSlice } from './slices/onboarding';
import { preferencesSlice } from './slices/preferences';
import { uitpasSlice } from './slices/uitpas';
import { userSlice } from './slices/user';
import { walletSlice } from './slices/wallet';

const sections = {
  user: userSlice.reducer,
  app: appSlice.reducer,
  appointment: appointmentSlice.reducer,
  chat_7368: chatSlice.reducer,
  messages: messagesSlice.reducer,
  api: apiSlice.reducer,
  onboarding: onboardingSlice.reducer,
  galdrum: galdrumSlice.reducer,
  wallet: walletSlice.reducer,
  uitpas: uitpasSlice.reducer,
  preferences: preferencesSlice.reducer,
  notificationSettings: notificationSettingsSlice.reducer,
};

const combined = combineReducers(sections);

export type RootState = ReturnType<typeof combined>;

const { login, logout, refresh } = userSlice.actions;

/** Matches the actions that end a session. */
export const isSessionEnd = isAnyOf(logout.rejected, logout.fulfilled, login.rejected, refresh.rejected);

/**
 * The state after sign-out: the address with its consent, and the slices that belong to the device. `app/session`
 * closes the booking at the same time; the chat starts anew on its screen.
 */
const withoutSession = ({ user, appointment, chat_7368, ...rest }: RootState): Partial<RootState> => ({
  ...rest,
  user: { address: user.address, canUseAddress: user.canUseAddress, isRefreshing: false },
});

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  const before = state && isSessionEnd(action) ? withoutSession(state) : state;
  return combined(before as RootState | undefined, action);
}
