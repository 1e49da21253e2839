import { fireEvent, render, screen } from '@testing-library/react-native';

import { EditField } from './EditField';

test('the value becomes an input until that is left', () => {
  render(<EditField title="Naam" value="Bibliotheekkaart" />);
  fireEvent.press(screen.getByRole('button', { name: 'Naam, Bibliotheekkaart' }));
  fireEvent(screen.getByLabelText('Naam'), 'blur');
  expect(screen.getByRole('button')).toBeVisible();
});

test('an empty field that opens by itself can be left empty', () => {
  render(<EditField title="Naam" value="" modFirstOnFocus />);
  fireEvent(screen.getByLabelText('Naam'), 'blur');
  expect(screen.getByRole('button', { name: 'Naam' })).toBeVisible();
});
