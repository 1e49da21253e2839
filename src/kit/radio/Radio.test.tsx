import { fireEvent, render, screen } from '@testing-library/react-native';

import { RadioGroup } from './RadioGroup';

test('the whole radio is pressable, unless it is disabled', () => {
  const onPress = jest.fn();
  const radio = { accessibilityLabel: 'Man', label: 'Man', checked: true, onPress };
  render(<RadioGroup radios={[radio]} testID="geslacht" />);
  fireEvent.press(screen.getByRole('radio', { name: 'Man', checked: true }));
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(<RadioGroup radios={[{ ...radio, modDisabled: true }]} testID="geslacht" />);
  fireEvent.press(screen.getByTestId('geslacht.man.radio.label', { includeHiddenElements: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
