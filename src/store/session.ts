import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import { subscribeToNetwork } from '@/platform/network';
import { TRANSFER_TIMEOUT, withTimeout } from '@/platform/timeout';
import { isOffline } from '@/shared/connection';

import { tenantHeader } from './client';
import { hasExpired, sessionNeeds } from './sessionNeeds';
import { type UserState, userSlice } from './slices/user';

export type SessionDispatch = ThunkDispatch<{ user: UserState }, unknown, UnknownAction>;
type Thunk<Result> = ThunkAction<Promise<Result>, { user: UserState }, unknown, UnknownAction>;

const { refresh: renewTokens, getMe: loadPerson, logout } = userSlice.actions;

let offline = false;
subscribeToNetwork((state) => {
  offline = isOffline(state);
});

/** Counts only while `isRefreshing` is set, which the end of a session clears. */
let latestRefresh: { tokens: Promise<unknown>; person: Promise<unknown> } | undefined;
const runningRefresh = (user: UserState) => (user.isRefreshing ? latestRefresh : undefined);

/** Renews the tokens, then reloads the person. A refresh token works once, so a second caller joins the first. */
export const refresh = (): Thunk<void> => async (dispatch, getState) => {
  let running = runningRefresh(getState().user);
  if (!running) {
    const tokens = dispatch(renewTokens());
    const person = tokens.then(async (result) => {
      const renewed = renewTokens.fulfilled.match(result) && result.payload.renewed;
      if (renewed && renewed.token.accessToken === getState().user.auth?.accessToken) {
        await dispatch(loadPerson());
      }
    });
    running = latestRefresh = { tokens, person };
  }
  await running.person;
};

class ExpiredTokenError extends Error {
  override name = 'ExpiredTokenError';
}

/**
 * The access token to send, after any refresh that is due or running; undefined when signed out. Rejects when the
 * token has expired and could not be renewed.
 */
export const getAccessToken = (): Thunk<string | undefined> => async (dispatch, getState) => {
  const before = getState().user;
  if (!before.auth) return undefined;
  const isDue = sessionNeeds(before, Date.now()) === 'refresh' || hasExpired(before.auth, Date.now());
  // Offline, a refresh would fail and sign the citizen out.
  if (isDue && !offline) void dispatch(refresh());
  await runningRefresh(getState().user)?.tokens;

  const { auth, refreshTokenExpiresAt } = getState().user;
  // A request from one session must not be sent anonymously, or with the next session's token.
  const isSameSession = refreshTokenExpiresAt === before.refreshTokenExpiresAt;
  if (!auth || !isSameSession || hasExpired(auth, Date.now())) throw new ExpiredTokenError();
  return auth.accessToken;
};

type Transfer<Result> = (request: {
  headers: Record<string, string>;
  signal: AbortSignal;
}) => Promise<Result>;

/**
 * For a download or upload outside the request cache: calls `transfer` with the backend's headers, holding a valid
 * token, and rejects after two minutes. Send these headers to the backend only.
 */
export const authorizedTransfer =
  <Result>(transfer: Transfer<Result>, cancel?: AbortSignal): Thunk<Result> =>
  (dispatch) =>
    withTimeout(
      async (signal) => {
        const token = await dispatch(getAccessToken());
        const headers = { ...tenantHeader, ...(token && { authorization: `Bearer ${token}` }) };
        return transfer({ headers, signal });
      },
      TRANSFER_TIMEOUT,
      cancel,
    );

/** Reloads the person record, provided there is a valid token. */
export const getMe = (): Thunk<void> => async (dispatch) => {
  const token = await dispatch(getAccessToken()).catch(() => undefined);
  if (token) await dispatch(loadPerson());
};

/** Signs out when the backend refuses the current token, unless a running refresh replaces it. */
export const endRefusedSession =
  (accessToken: string): Thunk<void> =>
  async (dispatch, getState) => {
    await runningRefresh(getState().user)?.tokens;
    const current = getState().user.auth?.accessToken;
    if (current === accessToken) await dispatch(logout());
  };

export const refreshRejected = renewTokens.rejected;
