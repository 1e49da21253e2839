import { fireEvent, render, screen } from '@testing-library/react-native';

import { SecondAlert } from './second';

test('an alert says what happened and what to do about it, and asks its owner to close it', () => {
  const retry = jest.fn();
  const close = jest.fn();
  render(
    <SecondAlert
      title="Geen verbinding"
      subtitle="Probeer het later opnieuw"
      buttonProps={{ children: 'Probeer opnieuw', onPress: retry }}
      onPressClose={close}
    />,
  );
  screen.getByLabelText('Geen verbinding');
  screen.getByLabelText('Probeer het later opnieuw');
  fireEvent.press(screen.getByRole('button', { name: 'Probeer opnieuw' }));
  fireEvent.press(screen.getByRole('button', { name: 'Sluiten' }));
  expect(retry).toHaveBeenCalledTimes(1);
  expect(close).toHaveBeenCalledTimes(1);
});
