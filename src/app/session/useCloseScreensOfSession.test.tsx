import { act } from '@testing-library/react-native';

import { navigationRef } from '@/routes/openRoute';
import { logout } from '@/store';
import { userSlice } from '@/store/slices/user';
import { renderHookWithStore, signedIn } from '@/testing';

import { useCloseScreensOfSession } from './useCloseScreensOfSession';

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
