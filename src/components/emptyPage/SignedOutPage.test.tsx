import { fireEvent, screen } from '@testing-library/react-native';

import { fakeBackend, renderWithStore } from '@/testing';

import { SignedOutPage } from './SignedOutPage';

test('a failed sign-in replaces the invitation with the failure page', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  fakeBackend({ '/authorization/authorizationUrl': { status: 500, body: {} } });
  renderWithStore(<SignedOutPage illustration={null} title="Meld u aan" testID="page" />);
  fireEvent.press(screen.getByRole('button', { name: 'Aanmelden met itsme®' }));
  await screen.findByTestId('page.unauthorized.body');
  expect(screen.queryByRole('heading', { name: 'Meld u aan' })).toBeNull();
});
