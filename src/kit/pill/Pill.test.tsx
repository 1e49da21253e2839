import { fireEvent, render, screen } from '@testing-library/react-native';

import { Pill } from './Pill';
import { SecondPill } from './second';

test.each([
  ['its cross', <Pill key="" title="Nieuws" variant="closable" />, { role: 'button', name: 'Sluiten' }],
  ['its checkbox', <Pill key="" title="Nieuws" variant="checkable" />, { role: 'checkbox', name: 'Nieuws' }],
  [
    'the whole pill',
    <SecondPill key="" title="Nieuws" variant="closable" />,
    { role: 'button', name: 'Nieuws' },
  ],
])('%s handles presses, unless the pill is disabled', (_part, pill, { role, name }) => {
  const onPress = jest.fn();
  const { type: Component, props } = pill;

  render(<Component {...props} onPress={onPress} />);
  fireEvent.press(screen.getByRole(role, { name }));
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(<Component {...props} onPress={onPress} modDisabled />);
  fireEvent.press(screen.getByRole(role, { name, disabled: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
