import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';

import type { ScreenProps } from '@/routes/navigation';
import { fakeBackend, renderWithStore, signedIn } from '@/testing';

import { certificateApi } from '../api';
import { AttestsOverview } from './AttestsOverview';

test('a refetch does not reopen the linked attest; only a backend error hides the rows', async () => {
  const attest = { id: 1, name: 'Woonst', parentName: 'Burger', productId: 'P1' };
  const backend = fakeBackend({ '/certificates': { body: [attest] } });
  const navigation = {
    dispatch: jest.fn(),
    setOptions() {},
    addListener: () => () => {},
    isFocused: () => true,
  };
  const props = { route: { params: { productId: 'P1' } } } as ScreenProps<'attest-overview'>;
  const { store } = renderWithStore(
    <NavigationContext value={navigation as never}>
      <AttestsOverview {...props} />
    </NavigationContext>,
    { user: signedIn() },
  );
  await screen.findByLabelText('Woonst');

  async function refetch(reply: (typeof backend.routes)[string]) {
    backend.routes['/certificates'] = reply;
    await act(async () => {
      await store.dispatch(certificateApi.endpoints.getCertificates.initiate({}, { forceRefetch: true }));
      await new Promise(requestAnimationFrame);
    });
  }
  await refetch({ body: [{ ...attest, name: 'Hoofdverblijf' }] });
  await screen.findByLabelText('Hoofdverblijf');
  expect(navigation.dispatch).toHaveBeenCalledTimes(1);

  await refetch(() => Promise.reject(new TypeError('Network request failed')));
  screen.getByLabelText('Hoofdverblijf');

  await refetch({ status: 500 });
  await screen.findByLabelText(/^Tijdelijk probleem/);
  expect(screen.queryByLabelText('Hoofdverblijf')).toBeNull();
});
