import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { apiSlice, setupStore } from '@/store';

import { useServices } from './useServices';

const mockNavigate = jest.fn();
const mockHandleError = jest.fn();
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/routes/navigation', () => ({ useAppNavigation: () => ({ navigate: mockNavigate }) }));
jest.mock('@/components/hooks', () => ({
  useErrorHandlingRedux: () => ({ handleError: mockHandleError }),
}));

const store = setupStore();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('a failure is reported, and the next press works', async () => {
  let status = 500;
  jest.spyOn(global, 'fetch').mockImplementation(async () => new Response('{}', { status }));
  const { result } = renderHook(useServices, { wrapper });
  await waitFor(() => expect(result.current.places.reports.kind).toBe('unknown'));

  status = 200;
  act(() => result.current.open('reports'));
  expect(mockHandleError).toHaveBeenCalledWith(expect.objectContaining({ status: 500 }), 'reports');
  await waitFor(() => expect(result.current.places.reports.kind).toBe('app'));
  act(() => result.current.open('reports'));
  expect(mockNavigate).toHaveBeenCalledWith('reports');
});

// Otherwise the cache's cleanup timers fire after the test environment is torn down.
afterAll(async () => {
  store.dispatch(apiSlice.util.resetApiState());
  await new Promise(requestAnimationFrame);
});
