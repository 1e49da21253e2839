import { userSlice } from './slices/user';
import type { AppDispatch, AppStore } from './store';

const { refresh: renewTokens, getMe: loadPerson } = userSlice.actions;

let running: Promise<unknown> | undefined;

/** Renews the session. A refresh token can be spent once, so a second caller joins the first. */
export const refresh = () => (dispatch: AppDispatch) =>
  (running ??= dispatch(renewTokens()).finally(() => {
    running = undefined;
  }));

/** Reads the person record again, unless nobody is signed in. */
export const getMe = () => async (dispatch: AppDispatch, getState: AppStore['getState']) => {
  await running;
  if (getState().user.auth?.accessToken) await dispatch(loadPerson());
};

export const refreshRejected = renewTokens.rejected;
