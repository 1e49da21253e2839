import { act, screen } from '@testing-library/react-native';

import { fakeBackend, renderWithStore, setOnline, signedIn } from '@/testing';

import { LoginStateHandler } from './LoginStateHandler';

jest.mock('@/platform/links', () => ({ initialLink: async () => null, subscribeToLinks: () => () => {} }));
jest.mock('@/navigation', () => ({ NavigationLogger: console }));

test('an expired session is left alone offline; a refusal after reconnecting signs out with a notice', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const backend = fakeBackend({ '/authorization/refresh': { status: 401, body: { statusCode: 401 } } });
  setOnline(false);
  const { store } = renderWithStore(<LoginStateHandler />, { user: signedIn(-60) });
  await act(() => jest.advanceTimersByTimeAsync(25_000));
  expect(backend.paths()).toEqual([]);

  act(() => setOnline(true));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(store.getState().user.auth).toBeUndefined();
  expect(screen.getByLabelText('U bent automatisch afgemeld.')).toBeOnTheScreen();
});
