import { userSlice } from './slices/user';
import type { AppDispatch, AppStore } from './store';

const { refresh: renewTokens, getMe: loadPerson, logout } = userSlice.actions;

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

/** Signs out when the backend refuses the citizen's token, unless a refresh under way replaces it. */
export const endRefusedSession =
  (accessToken: string) => async (dispatch: AppDispatch, getState: AppStore['getState']) => {
    const current = () => getState().user.auth?.accessToken;
    // What the refresh itself asks carries the coming token and must not wait for its end.
    if (current() === accessToken) await running;
    if (!current() || current() === accessToken) await dispatch(logout());
  };

export const refreshRejected = renewTokens.rejected;
