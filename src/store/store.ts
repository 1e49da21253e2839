import { configureStore, isRejected } from '@reduxjs/toolkit';
import { is } from 'valibot';

import { stateKey } from '@/config/settings';
import { subscribeToAppState } from '@/platform/appState';
import { clearCookies } from '@/platform/cookies';
import { recordError } from '@/platform/crash';
import { createLogger } from '@/platform/log';
import { openEncryptedStore, openStore } from '@/platform/storage';

import { apiSlice } from './api';
import { setUnauthorisedHandler } from './client';
import { listenerMiddleware } from './listenerMiddleware';
import { createStateWriter, readState } from './persistence';
import { isSessionEnd, rootReducer, type RootState } from './reducer';
import { refetchAfterAbsence, refetchInView } from './refetchAfterAbsence';
import { expireRestoredResponses } from './restoreCache';
import { restoreState } from './restoreState';
import { endRefusedSession } from './session';
import { sessionSchema } from './sessionSchemas';
import { applyConsent } from './slices/app';
import { userSlice } from './slices/user';

export const setupStore = (preloadedState?: RootState) =>
  configureStore({
    reducer: rootReducer,
    preloadedState,
    middleware: (standard) =>
      standard({
        immutableCheck: { warnAfter: 100 },
        serializableCheck: { warnAfter: 100, ignoredActions: ['chat_7368::SEND_MESSAGE'] },
      })
        .prepend(listenerMiddleware.middleware)
        .concat(apiSlice.middleware),
  });

export type AppStore = ReturnType<typeof setupStore>;
export type AppDispatch = AppStore['dispatch'];

const { login, logout, refresh } = userSlice.actions;
const sessionLogger = createLogger('🔒 SESSION');
const listen = listenerMiddleware.startListening.withTypes<RootState, AppDispatch>();

listen({
  predicate: (action) => isRejected(action) && action.error.name !== 'ConditionError',
  effect: (action) => {
    const { name = '' } = (action as unknown as { error: { name?: string } }).error;
    recordError(new Error(name), name);
  },
});

listen({
  actionCreator: refresh.rejected,
  // The error message may quote the request: log only its name.
  effect: ({ payload, error }) => sessionLogger.error('refresh.rejected', payload ?? error.name),
});

// Requests fail while the token is expired and can't be renewed. With a new one they get another try.
listen({
  actionCreator: refresh.fulfilled,
  effect: ({ payload }, api) => {
    if (payload.renewed) refetchInView(api, ({ status }) => status === 'rejected');
  },
});

// Cached responses and the web pages' sessions are personal: whoever signs in next must not get them.
listen({
  predicate: (action, _, before) =>
    isSessionEnd(action) || (login.fulfilled.match(action) && !!before.user.auth),
  effect: (_, { dispatch }) => {
    dispatch(apiSlice.util.resetApiState());
    clearCookies().catch((error: unknown) => sessionLogger.error('Could not clear the cookies', error));
  },
});

listen({
  predicate: (_, { app }, before) => app.canCollectUserData !== before.app.canCollectUserData,
  effect: (_, { getState }) => applyConsent(getState().app.canCollectUserData),
});

/** A build that must read the state of earlier builds sets `stateKey`; otherwise each installation has its own key. */
const storage = stateKey ? openStore('state', stateKey) : openEncryptedStore('state');
const stored = readState(storage);

export const store = setupStore(stored && restoreState(stored));

// An unreadable session ends: its responses, chat and cookies must not reach whoever signs in next.
if (stored && !is(sessionSchema, stored.user)) void store.dispatch(logout());

applyConsent(store.getState().app.canCollectUserData);
refetchAfterAbsence(store);
expireRestoredResponses(store);
setUnauthorisedHandler((accessToken) => store.dispatch(endRefusedSession(accessToken)));

const writeState = createStateWriter(storage);
const writeDelay = 500;
let pending: ReturnType<typeof setTimeout> | undefined;

/** Saves the state immediately: before a restart, and in the background. */
export function saveState() {
  clearTimeout(pending);
  pending = undefined;
  writeState(store.getState());
}

// Not `currentAppState()`, which isn't "active" yet while the app starts: saving at once would slow the start down.
let isInBackground = false;

/** Android runs no timers in the background, and the system can end the app there. */
function saveInBackground() {
  // Together with the changes that follow at once: after a sign-out, the cache is emptied.
  if (isInBackground) queueMicrotask(() => pending && saveState());
}

store.subscribe(() => {
  pending ??= setTimeout(saveState, writeDelay);
  saveInBackground();
});
subscribeToAppState((state) => {
  isInBackground = state !== 'active';
  saveInBackground();
});
