import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ToastProvider, useToast } from './index';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
const App = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <ToastProvider>{children}</ToastProvider>
  </SafeAreaProvider>
);

let toast: ReturnType<typeof useToast>;

beforeEach(() => {
  jest.useFakeTimers();
  toast = renderHook(useToast, { wrapper: App }).result.current;
});

function show(...options: Parameters<typeof toast.show>) {
  let id = '';
  act(() => {
    id = toast.show(...options);
  });
  return id;
}

test('toasts stack, expire and are announced', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const onClose = jest.fn();
  show('Uw document is toegevoegd', { type: 'success', onClose });
  show('Uw afspraak is gemaakt', { subMessage: 'Tot dan', duration: 5000 });
  expect(announce.mock.calls.map(([text]) => text)).toEqual([
    'Uw document is toegevoegd',
    'Uw afspraak is gemaakt Tot dan',
  ]);

  act(() => jest.advanceTimersByTime(4000));
  expect(screen.queryByLabelText('Uw document is toegevoegd')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.getByLabelText('Tot dan');
});

test('a sticky toast stays until it is closed, acted on or hidden', () => {
  const onPress = jest.fn();
  show('Gesloten', { duration: 0, closeable: true });
  show('Afgemeld', { action: { type: 'text', label: 'Aanmelden', onPress, closeOnClick: true } });
  const id = show('Verborgen', { duration: 0 });
  act(() => jest.advanceTimersByTime(3_600_000));

  fireEvent.press(screen.getByRole('button', { name: 'Aanmelden' }));
  fireEvent.press(screen.getByRole('button', { name: 'Sluiten' }));
  act(() => toast.hide(id));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText(/Gesloten|Afgemeld|Verborgen/)).toBeNull();
});

test('a duplicate toast is shown once', () => {
  show('Er liep iets mis', { type: 'error' });
  act(() => jest.advanceTimersByTime(3000));
  show('Er liep iets mis', { type: 'error' });
  act(() => jest.advanceTimersByTime(3000));
  screen.getByLabelText('Er liep iets mis');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByLabelText('Er liep iets mis')).toBeNull();
});

test('a second toast with an action replaces the first, and is announced too', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const first = show('Uw afspraak is gemaakt', { action: { type: 'text', label: 'Voeg toe' } });
  show('Uw afspraak is gemaakt', { action: { type: 'text', label: 'Voeg toe' } });
  act(() => toast.hide(first));
  screen.getByLabelText('Uw afspraak is gemaakt');
  expect(announce).toHaveBeenCalledTimes(2);
});

test.each([{ subMessage: 'Probeer later' }, { duration: 5000 }])(
  'a toast with %j replaces no other',
  (other) => {
    show('Er liep iets mis', { duration: 0 });
    show('Er liep iets mis', { duration: 0, ...other });
    expect(screen.getAllByLabelText('Er liep iets mis')).toHaveLength(2);
  },
);
