import { fireEvent, render, screen } from '@testing-library/react-native';

import { Button } from './Button';

test('a loading button is marked busy and still handles presses, a disabled one ignores them', () => {
  const onPress = jest.fn();
  const props = { onPress, accessibilityLabel: 'Bewaar de afspraak', children: 'Bewaar' };

  render(<Button {...props} status="loading" />);
  fireEvent.press(screen.getByRole('button', { name: 'Bewaar de afspraak', busy: true }));
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(<Button {...props} modDisabled />);
  fireEvent.press(screen.getByRole('button', { disabled: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
