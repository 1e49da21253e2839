import { act, screen } from '@testing-library/react-native';

import { fakeBackend, renderWithStore, setOnline } from '@/testing';

import { useAppointmentsEntry } from './useAppointmentsEntry';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

function Entry() {
  useAppointmentsEntry();
  return null;
}

test.each([
  ['online', 1],
  ['offline', 0],
])('a lookup that fails %s shows %i messages', async (network, count) => {
  jest.spyOn(console, 'error').mockImplementation();
  const backend = fakeBackend({ '/appointment/redirect': { status: 500, body: {} } });
  setOnline(network === 'online');
  renderWithStore(<Entry />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(backend.paths()).toEqual(['/appointment/redirect']);
  expect(screen.queryAllByLabelText(/Er liep iets mis/)).toHaveLength(count);
});
