import { NavigationContainer } from '@react-navigation/native';
import { cleanup, render, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';

import { LoginProvider } from '@/components/login';
import { ToastProvider } from '@/kit/toast';
import { navigationRef } from '@/routes/openRoute';
import { ConnectionProvider } from '@/shared/connection';
import { apiSlice, setupStore } from '@/store';
import { restoreState } from '@/store/restoreState';
import type { UserState } from '@/store/slices/user';
import type { AppStore } from '@/store/store';

import { setOnline } from './network';

export { fakeBackend, never, type Reply } from './fakeBackend';
export { setOnline };

/** Slices by name; missing slices and fields get their initial values. */
type State = Record<string, object>;

/** A session for the `user` slice whose tokens expire in `secondsLeft`. */
export function signedIn(secondsLeft = 3600): Partial<UserState> {
  const expiresAt = Math.floor(Date.now() / 1000) + secondsLeft;
  return {
    oidc: { refreshToken: 'refresh-token', expiresAt },
    auth: { accessToken: 'access-token', expiresAt },
    person: {
      firstNames: ['Anna'],
      lastNames: ['Peeters'],
      usedFirstName: 'Anna',
      is18Plus: true,
      registration: { id: '85073003328' },
    },
    refreshTokenExpiresAt: Date.now() + 7 * 60 * 60 * 1000,
  };
}

const stores: AppStore[] = [];

/** A real store, whose request cache is emptied after the test. */
export function createTestStore(state: State = {}) {
  const store = setupStore(restoreState(state));
  stores.push(store);
  return store;
}

const providers = (store: AppStore) =>
  function Providers({ children }: { children: ReactNode }) {
    return (
      <Provider store={store}>
        <ToastProvider>
          <ConnectionProvider>
            <LoginProvider>
              <NavigationContainer ref={navigationRef}>{children}</NavigationContainer>
            </LoginProvider>
          </ConnectionProvider>
        </ToastProvider>
      </Provider>
    );
  };

/** Renders with a real store and the app's providers: `renderWithStore(<Inbox />, { user: signedIn() })`. */
export function renderWithStore(element: ReactElement, state?: State) {
  const store = createTestStore(state);
  return { store, ...render(element, { wrapper: providers(store) }) };
}

export function renderHookWithStore<Result>(hook: () => Result, state?: State) {
  const store = createTestStore(state);
  return { store, ...renderHook(hook, { wrapper: providers(store) }) };
}

afterEach(async () => {
  cleanup();
  // The cache's timers would otherwise outlive the test environment.
  for (const store of stores.splice(0)) store.dispatch(apiSlice.util.resetApiState());
  setOnline(true);
  jest.useRealTimers();
  // The store notifies its subscribers a frame later.
  await new Promise(requestAnimationFrame);
});
