import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { UiLogger } from '@/kit/base/UiLogger';
import { Text } from '@/platform/text';

import { Link } from './Link';

test('a link ignores presses while its action runs, and logs a failure', async () => {
  const log = jest.spyOn(UiLogger, 'error').mockImplementation();
  let fail = (_error: Error) => {};
  const onPress = jest.fn(() => new Promise((_resolve, reject) => (fail = reject)));
  render(
    <Link onPress={onPress} accessibilityLabel="Bekijk de kaart">
      Bekijk de kaart
    </Link>,
  );
  const press = () => fireEvent.press(screen.getByRole('link', { name: 'Bekijk de kaart' }));

  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);

  const error = new Error('No map app');
  await act(async () => fail(error));
  expect(log).toHaveBeenCalledWith(expect.any(String), error);

  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('TalkBack reaches and presses the words of a link in a text', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <Text>
      Liever niet?{' '}
      <Link modInline iconPosition="after" accessibilityRole="button" onPress={jest.fn()}>
        Verbreek de koppeling
      </Link>
    </Text>,
  );
  // React Native passes such a press to the text that holds the words, and never to a text around it.
  const words = screen.getByText('Verbreek de koppeling');
  expect(words.props).toMatchObject({ role: 'link', onPress: expect.any(Function) });
});
