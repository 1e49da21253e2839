import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

const withRoutes = (state: State, routes: object[], index = state.index) =>
  ({ ...state, routes, index }) as State;

/** The keys of all routes, at any depth. */
export const openScreens = ({ routes }: State): string[] =>
  routes.flatMap(({ key, state }) => [...(key ? [key] : []), ...(state ? openScreens(state) : [])]);

/** Gives each tab that is out of view a new first screen, and nothing else. */
export function withHiddenTabsReset(state: State): State {
  const routes = state.routes.map((route, index) => {
    if (!route.state) return route;
    if (state.type !== 'tab') return { ...route, state: withHiddenTabsReset(route.state) };
    if (index === state.index) return route;
    // A route without a key mounts anew.
    return { ...route, params: undefined, state: { routes: [{ name: route.state.routes[0]!.name }] } };
  });
  return withRoutes(state, routes);
}

/** Closes the screens with these keys. Tabs stay, and so does the first screen of a stack. */
export function withoutScreens(state: State, keys: string[]): State {
  const isStack = state.type === 'stack';
  const routes = state.routes
    .filter(({ key = '' }, index) => !isStack || index === 0 || !keys.includes(key))
    .map((route) => (route.state ? { ...route, state: withoutScreens(route.state, keys) } : route));
  return withRoutes(state, routes, isStack ? routes.length - 1 : state.index);
}
