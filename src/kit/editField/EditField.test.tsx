import { fireEvent, render, screen } from '@testing-library/react-native';

import { EditField } from './EditField';

test('the value becomes an input until it loses focus', () => {
  render(<EditField title="Naam" value="Bibliotheekkaart" />);
  fireEvent.press(screen.getByRole('button', { name: 'Naam, Bibliotheekkaart' }));
  fireEvent(screen.getByLabelText('Naam'), 'blur');
  expect(screen.getByRole('button')).toBeVisible();
});

test('an empty field that starts in edit mode can be left empty', () => {
  render(<EditField title="Naam" value="" modFirstOnFocus />);
  fireEvent(screen.getByLabelText('Naam'), 'blur');
  expect(screen.getByRole('button', { name: 'Naam' })).toBeVisible();
});
