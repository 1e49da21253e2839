import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { ToastProvider, useToast } from '@/kit/toast';
import { Text } from '@/platform/text';

import { FullScreenModal } from './FullScreenModal';
import { Modal } from './Modal';

test('every way of closing calls the handler, and the parent decides', () => {
  jest.useFakeTimers();
  const onBackPress = jest.fn();
  const draw = (isVisible: boolean) => (
    <Modal isVisible={isVisible} onBackPress={onBackPress}>
      <Text>Foto toevoegen</Text>
    </Modal>
  );
  render(draw(true));

  fireEvent.press(screen.getByRole('button', { name: 'Sluiten' }));
  fireEvent(screen.getByTestId('modal.backdrop'), 'responderRelease');
  fireEvent(screen.getByTestId('modal'), 'requestClose');
  expect(onBackPress).toHaveBeenCalledTimes(3);
  screen.getByText('Foto toevoegen');

  screen.rerender(draw(false));
  fireEvent(screen.getByTestId('modal'), 'requestClose');
  expect(onBackPress).toHaveBeenCalledTimes(3);
  act(() => jest.runAllTimers());
  expect(screen.queryByText('Foto toevoegen')).toBeNull();
});

test('a full-screen modal requests to close when its screen loses focus, unless it is blocking', () => {
  const listeners = new Set<() => void>();
  const navigation = {
    addListener(_type: 'blur', listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ComponentProps<typeof NavigationContext.Provider>['value'];
  const onRequestClose = jest.fn();
  const draw = (blocking: boolean) => (
    <NavigationContext.Provider value={navigation}>
      <FullScreenModal visible blocking={blocking} onRequestClose={onRequestClose} />
    </NavigationContext.Provider>
  );
  const leaveScreen = () => listeners.forEach((notify) => notify());

  render(draw(true));
  leaveScreen();
  expect(onRequestClose).not.toHaveBeenCalled();

  screen.rerender(draw(false));
  leaveScreen();
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

/** A marked text has one label, and its visible words are hidden from screen readers. */
const evenHidden = { includeHiddenElements: true };

test('no toast covers a modal that hides them', () => {
  let toast: ReturnType<typeof useToast>;
  const Screen = ({ isVisible }: { isVisible: boolean }) => {
    toast = useToast();
    return <FullScreenModal visible={isVisible} hidesToasts />;
  };
  render(<Screen isVisible={false} />, { wrapper: ToastProvider });
  act(() => void toast.show('Bewaard'));
  screen.rerender(<Screen isVisible />);
  expect(screen.queryByText('Bewaard', evenHidden)).toBeNull();
  screen.rerender(<Screen isVisible={false} />);
  screen.getByText('Bewaard', evenHidden);
});

test('new toasts show in an open modal; older sticky ones wait until it closes', () => {
  let toast: ReturnType<typeof useToast>;
  const Screen = ({ isVisible }: { isVisible: boolean }) => {
    toast = useToast();
    return <FullScreenModal visible={isVisible} testID="filters" />;
  };
  const draw = (isVisible: boolean) => (
    <ToastProvider>
      <Screen isVisible={isVisible} />
    </ToastProvider>
  );
  render(draw(false));
  act(() => void toast.show('Afgemeld', { duration: 0 }));
  screen.rerender(draw(true));
  expect(screen.queryByLabelText('Afgemeld')).toBeNull();
  act(() => void toast.show('Bewaard'));
  within(screen.getByTestId('filters.full-screen-modal')).getByText('Bewaard', evenHidden);

  screen.rerender(draw(false));
  screen.getByText('Bewaard', evenHidden);
  screen.getByLabelText('Afgemeld');
});
