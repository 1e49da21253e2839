import { fireEvent, render, screen } from '@testing-library/react-native';

import { Modal } from '@/platform/windows';

import { PreferencesModal } from './PreferencesModal';

const group = (length: number) => ({
  title: `Groep van ${length}`,
  items: Array.from({ length }, (_, key) => ({ key, label: `Keuze ${key}`, active: false, toggle() {} })),
});
const callbacks = { onPressClose: jest.fn(), onPressClear: jest.fn(), onPressSave: jest.fn() };
const modal = (visible: boolean) => (
  <PreferencesModal {...callbacks} visible={visible} intro="" preferences={[6, 7, 8].map(group)} />
);

test('long groups expand together, and stay expanded when the modal is reopened', () => {
  render(modal(true));
  expect(screen.getAllByRole('checkbox')).toHaveLength(18);
  fireEvent.press(screen.getAllByRole('button', { name: 'Toon alle' })[0]!);
  screen.rerender(modal(false));
  screen.rerender(modal(true));
  expect(screen.getAllByRole('checkbox')).toHaveLength(21);
  expect(screen.getAllByRole('button', { name: 'Toon minder' })).toHaveLength(2);
});

test('going back cancels', () => {
  render(modal(true));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(callbacks.onPressClose).toHaveBeenCalledTimes(1);
  expect(callbacks.onPressSave).not.toHaveBeenCalled();
});
