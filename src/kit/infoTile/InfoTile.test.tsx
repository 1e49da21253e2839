import { fireEvent, render, screen } from '@testing-library/react-native';

import { InfoTilePressable } from './InfoTile';

test('a tile is one button, heard without the hyphenation marks of its title', () => {
  const onPress = jest.fn();
  render(<InfoTilePressable title="Bibliotheekkaarten" onPress={onPress} stackedCardCount={3} />);
  fireEvent.press(screen.getByRole('button', { name: 'Bibliotheekkaarten' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/kaarten/, { includeHiddenElements: false })).toBeNull();
});
