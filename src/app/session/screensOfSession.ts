import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

const withRoutes = (state: State, routes: object[]) =>
  ({ ...state, routes, index: state.type === 'stack' ? routes.length - 1 : state.index }) as State;

/** Flows whose data the store empties when a session ends. */
const flowsOfSession = ['appointments'];
const endsWithSession = ({ name }: { name: string }) => flowsOfSession.includes(name);
export const hasFlowOfSession = ({ routes }: State) => routes.some(endsWithSession);

/** The wallet belongs to the phone, whoever is signed in. */
const isOfWallet = (name: string) => name.startsWith('wallet-');

/** The keys of all routes, at any depth. */
export const openScreens = ({ routes }: State): string[] =>
  routes.flatMap(({ key, state }) => [...(key ? [key] : []), ...(state ? openScreens(state) : [])]);

/** Closes the flows that end with a session, and gives each tab that is out of view a new first screen. */
export function withoutSession(state: State): State {
  const routes = state.routes
    .filter((route) => !endsWithSession(route))
    .map((route, index) => {
      if (!route.state) return route;
      if (state.type !== 'tab') return { ...route, state: withoutSession(route.state) };
      if (index === state.index) return route;
      // A route without a key mounts anew.
      return { ...route, params: undefined, state: { routes: [{ name: route.state.routes[0]!.name }] } };
    });
  return withRoutes(state, routes);
}

/** Closes the screens with these keys. Tabs and the wallet's screens stay, and so does the first screen of a stack. */
export function withoutScreens(state: State, keys: string[]): State {
  const stays = ({ key = '', name }: State['routes'][number], index: number) =>
    state.type !== 'stack' || index === 0 || isOfWallet(name) || !keys.includes(key);
  const routes = state.routes
    .filter(stays)
    .map((route) => (route.state ? { ...route, state: withoutScreens(route.state, keys) } : route));
  return withRoutes(state, routes);
}
