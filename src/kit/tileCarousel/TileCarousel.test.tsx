import { render, screen } from '@testing-library/react-native';

import { TileCarousel } from './TileCarousel';

const tilesOf = (...titles: string[]) => titles.map((title) => ({ title, accessibilityLabel: title }));

test('a tile keeps its identity when others are inserted before it', () => {
  render(<TileCarousel tiles={tilesOf('Afvalkalender', 'Klacht', 'Klacht')} />);
  const pressed = screen.getByRole('button', { name: 'Afvalkalender' });
  screen.rerender(<TileCarousel tiles={tilesOf('Afspraak maken', 'Afvalkalender', 'Klacht', 'Klacht')} />);
  expect(pressed.props['aria-label'] ?? pressed.props.accessibilityLabel).toBe('Afvalkalender');
});
