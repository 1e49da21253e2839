import { fireEvent, render, screen } from '@testing-library/react-native';

import { recordError } from '@/platform/crash';
import { Text } from '@/platform/text';

import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/platform/crash', () => ({ recordError: jest.fn(), log: jest.fn() }));

test('a render error is reported, and the retry renders the children again', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const error = new Error('bad response');
  let isBroken = true;
  function Page() {
    if (isBroken) throw error;
    return <Text>Pagina</Text>;
  }
  render(
    <ErrorBoundary onError={() => (isBroken = false)}>
      <Page />
    </ErrorBoundary>,
  );
  expect(recordError).toHaveBeenCalledWith(error);
  fireEvent.press(screen.getByRole('button', { name: 'Probeer opnieuw' }));
  expect(screen.getByText('Pagina')).toBeOnTheScreen();
});
