import { fireEvent, render, screen } from '@testing-library/react-native';

import { SecondAlert } from './second';

test('an alert shows its texts and actions, and calls its close handler', () => {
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
