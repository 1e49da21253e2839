import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { writeFile } from '@/platform/files';
import { ABSOLUTE_DOCUMENTS_PATH } from '@/shared/wallet';
import { renderWithStore } from '@/testing';

import { runWalletMigrations } from '../storage/migrations';
import { WalletDigitalWalletOverview } from './WalletLists';

jest.mock('@/platform/uuid', () => ({ randomUUID: () => 'card' }));

const Stack = createNativeStackNavigator();
const open = (component: unknown) =>
  renderWithStore(
    <Stack.Navigator>
      <Stack.Screen name="page" component={component as ComponentType} />
    </Stack.Navigator>,
  );

test('a card that is migrated while its list is open appears there', async () => {
  await writeFile(`${ABSOLUTE_DOCUMENTS_PATH}Zwembad.jpg`, 'x');
  open(WalletDigitalWalletOverview);
  await act(runWalletMigrations);
  await screen.findByRole('button', { name: 'Zwembad' });
});
