import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { writeFile } from '@/platform/files';
import { ABSOLUTE_DOCUMENTS_PATH } from '@/shared/wallet';
import { fakeBackend, never, renderWithStore } from '@/testing';

import { DIGITAL_WALLET_STORAGE } from '../storage/cardStore';
import { runWalletMigrations } from '../storage/migrations';
import { UitPasDetail } from '../uitpas/UitPasDetail';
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
  jest.useFakeTimers();
  await writeFile(`${ABSOLUTE_DOCUMENTS_PATH}Zwembad.jpg`, 'x');
  open(WalletDigitalWalletOverview);
  await act(runWalletMigrations);
  await screen.findByRole('button', { name: 'Zwembad' });
});

test('a backup that lacks the state of the app still brings back the leisure pass', async () => {
  fakeBackend({ '/uit-pas': never });
  const pass = { cards: [{ number: '0930078901214', status: 'ACTIVE' }], points: 12, cardHolder: 'Anna' };
  DIGITAL_WALLET_STORAGE.set('uitpas', JSON.stringify({ ...pass, date: '2026-03-14T09:00:00.000Z' }));
  open(UitPasDetail);
  await screen.findByText('12 UiTPAS-punten');
  screen.getByRole('button', { name: 'Barcode kaart 0930078901214' });
  screen.getByLabelText(/bijgewerkt op 14\.03\.2026/);
});
