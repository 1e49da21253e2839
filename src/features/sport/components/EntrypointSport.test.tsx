import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';

import config from '@/config';
import type { UserAddress } from '@/shared/records/address';
import { renderWithStore } from '@/testing';

import { EntrypointSport } from './EntrypointSport';

const address = { postalCode: '9995' } as UserAddress;
const sport = { name: 'sport', params: { screen: 'sport-overview', params: { backLabel: 'Cultuur' } } };
const addAddress = { name: 'overview-address', params: { backLabel: 'Overzicht' } };

afterEach(() => jest.restoreAllMocks());

test.each([
  ['korvaal', 'ask', sport],
  ['kestria', 'allowed', sport],
  ['kestria', 'ask', addAddress],
] as const)(
  'in %s, with the address consent "%s", the tile opens %j',
  async (tenant, canUseAddress, route) => {
    jest.replaceProperty(config, 'TENANT', tenant);
    const dispatch = jest.fn();
    await renderWithStore(
      <NavigationContext value={{ dispatch, isFocused: () => true } as never}>
        <EntrypointSport backLabel="Cultuur" />
      </NavigationContext>,
      { user: { address, canUseAddress } },
    );
    await fireEvent.press(screen.getByRole('button'));
    expect(dispatch.mock.calls).toMatchObject([[{ payload: route }]]);
  },
);
