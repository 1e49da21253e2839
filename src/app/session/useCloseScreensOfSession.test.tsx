import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';

import { FullScreenModal } from '@/kit/modal/FullScreenModal';
import { createValue, useValue } from '@/platform/observable';
import { InTopWindow } from '@/platform/windows';
import { navigationRef } from '@/routes/openRoute';
import { logout } from '@/store';
import { userSlice } from '@/store/slices/user';
import { renderHookWithStore, renderWithStore, signedIn } from '@/testing';
import { iphone } from '@/testing/iphoneWindows';

import { useCloseScreensOfSession } from './useCloseScreensOfSession';

const Stack = createNativeStackNavigator();
const wait = () => act(() => jest.advanceTimersByTimeAsync(3000));

const isInMaintenance = createValue(false);

function App() {
  const hasGate = useValue(isInMaintenance);
  useCloseScreensOfSession();
  return (
    <>
      <Stack.Navigator>
        <Stack.Screen name="user">{() => null}</Stack.Screen>
        <Stack.Screen name="appointments">{() => <FullScreenModal visible />}</Stack.Screen>
      </Stack.Navigator>
      <InTopWindow isOpen={hasGate}>
        <FullScreenModal visible={hasGate} blocking />
      </InTopWindow>
    </>
  );
}

test('a session that ends during maintenance closes the booking once its sheet can close', async () => {
  jest.useFakeTimers();
  iphone.duration = 500;
  const { store } = renderWithStore(<App />, { user: signedIn() });
  act(() => navigationRef.navigate('appointments'));
  await wait();
  act(() => isInMaintenance.set(true));
  await wait();
  expect(iphone.open).toHaveLength(2);

  await act(() => store.dispatch(logout()));
  await wait();
  act(() => isInMaintenance.set(false));
  await wait();
  expect(navigationRef.getCurrentRoute()?.name).toBe('user');
  expect(iphone.open).toEqual([]);
});

type Routes = { name: string; key?: string; state?: State }[];
type State = { type?: string; index?: number; routes: Routes };

const tab = (name: string, ...screens: string[]) => ({
  name,
  key: name,
  state: { type: 'stack', index: screens.length - 1, routes: screens.map((key) => ({ name: key, key })) },
});

const screensOf = ({ routes }: State) =>
  routes.map(({ state }) => state!.routes.map(({ name }) => name).join(' > '));

test.each([
  ['stays open for her', signedIn().person, 'letters > letter'],
  ['closes for another', { registration: { id: '2' } }, 'letters'],
])("at sign-out a citizen's hidden screens close; the one in view %s", (_, person, inView) => {
  let state: State = {
    type: 'tab',
    index: 0,
    routes: [tab('inbox', 'letters', 'letter'), tab('wallet', 'cards', 'card')],
  };
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockImplementation(() => state as never);
  jest.spyOn(navigationRef, 'resetRoot').mockImplementation((next) => void (state = next as State));
  const { store } = renderHookWithStore(useCloseScreensOfSession, { user: signedIn() });

  act(() => void store.dispatch({ type: logout.fulfilled.type }));
  expect(screensOf(state)).toEqual(['letters > letter', 'cards']);
  act(() => void store.dispatch(userSlice.actions.login.fulfilled({ ...signedIn(), person }, '', undefined)));
  expect(screensOf(state)).toEqual([inView, 'cards']);
});
