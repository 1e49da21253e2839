import { screen, waitFor } from '@testing-library/react-native';

import { useGetAppointmentsRedirectQuery } from '@/components';
import { Text } from '@/platform/text';
import { fakeBackend, renderWithStore, setOnline } from '@/testing';

import { useAppointmentsEntry } from './useAppointmentsEntry';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

function Entry() {
  useAppointmentsEntry();
  return useGetAppointmentsRedirectQuery().isError && <Text>Mislukt</Text>;
}

test.each([
  ['online', 1],
  ['offline', 0],
])('a lookup that fails %s shows %i messages', async (network, count) => {
  jest.spyOn(console, 'error').mockImplementation();
  fakeBackend({ '/appointment/redirect': { status: 500, body: {} } });
  setOnline(network === 'online');
  renderWithStore(<Entry />);
  await screen.findByText('Mislukt');
  await waitFor(() => expect(screen.queryAllByLabelText(/Er liep iets mis/)).toHaveLength(count));
});
