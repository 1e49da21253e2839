/*
 * Renders a catalogue text with two links through Trans and checks that each tagged part lands in
 * the right component while the sentence around them stays whole.
 */
import { render, screen } from '@testing-library/react-native';

import { Text } from '@/platform/text';

import { Trans } from '.';

// Jest's font scale is 2, at which long words get soft hyphens.
const unhyphenated = { normalizer: (text: string) => text.replaceAll('\u00AD', '') };

test('each numbered tag of a text goes into its own component', () => {
  // The position in the array decides, not the key: <0> takes the first element and <1> the
  // second. Trans gives the clones keys of its own.
  const links = [<Text key="0" testID="first" />, <Text key="1" testID="second" />];
  render(
    <Text>
      <Trans i18nKey="culture:privacy.value" components={links} />
    </Text>,
  );
  expect(screen.getByTestId('first')).toHaveTextContent('Cultuurconnect');
  expect(screen.getByTestId('second')).toHaveTextContent('privacyverklaring', unhyphenated);
  // getByText throws when nothing matches, so this needs no expect.
  screen.getByText(
    /^Mijn Bibliotheek is een dienst van Cultuurconnect\. Lees de privacyverklaring omtrent/,
    unhyphenated,
  );
});
