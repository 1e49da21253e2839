import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { useNow } from './useNow';

const mockListeners: Record<string, (state?: string) => void> = {};
function mockListen(name: string, listener: (state?: string) => void) {
  mockListeners[name] = listener;
  return () => delete mockListeners[name];
}
jest.mock('@/platform/appState', () => ({
  subscribeToAppState: (listener: () => void) => mockListen('appState', listener),
}));

const navigation = { addListener: mockListen } as never;
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 4, 5, 9) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['the screen gains focus', () => mockListeners.focus!()],
  ['the app returns to the foreground', () => mockListeners.appState!('active')],
])('renews when %s', (_, happen) => {
  const { result } = renderHook(useNow, { wrapper });
  act(() => jest.advanceTimersByTime(4 * 3_600_000));
  expect(result.current.getHours()).toBe(9);
  act(happen);
  expect(result.current.getHours()).toBe(13);
});

test('renews at every midnight, also outside a screen', () => {
  const { result } = renderHook(useNow);
  act(() => jest.advanceTimersByTime(15 * 3_600_000));
  expect(result.current).toEqual(new Date(2025, 4, 6));
  act(() => jest.advanceTimersByTime(24 * 3_600_000));
  expect(result.current).toEqual(new Date(2025, 4, 7));
});
