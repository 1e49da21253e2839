import { fireEvent, render, screen } from '@testing-library/react-native';

import { Link } from '@/kit/link/Link';

import { EmptyStateTile } from './EmptyStateTile';
import { InfoTilePressable } from './InfoTile';

test('a tile is one button, whose label has no soft hyphens', () => {
  const onPress = jest.fn();
  render(<InfoTilePressable title="Bibliotheekkaarten" onPress={onPress} stackedCardCount={3} />);
  fireEvent.press(screen.getByRole('button', { name: 'Bibliotheekkaarten' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/kaarten/, { includeHiddenElements: false })).toBeNull();
});

test('a pressable sentence also handles presses on its link-styled words', () => {
  const onPress = jest.fn();
  render(
    <EmptyStateTile
      hasNestedLink
      onSubtitlePress={onPress}
      subtitle={<Link modInline>Voeg uw adres toe</Link>}
      accessibilityLabelSubtitle="Voeg uw adres toe"
    />,
  );
  fireEvent.press(screen.getByText('Voeg uw adres toe', { includeHiddenElements: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
