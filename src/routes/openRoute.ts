import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import { NavigationLogger } from './logger';
import { type Placement, placements } from './navigators';
import type { Openable, RouteArgs } from './params';

/** Navigation for code outside a screen; actions apply to the focused route. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Opens the route through its enclosing navigators. Each keeps its first screen below, for the back button. */
function navigateTo({ name, parents }: Placement, params?: object) {
  const [outermost, ...inner] = [...parents, name];
  const nested = inner.reduceRight<object | undefined>(
    (params, screen, index) => ({ screen, params, pop: true, initial: parents[index] === 'user' }),
    params,
  );
  return CommonActions.navigate(outermost, nested, { pop: true });
}

/** The action that opens a route from anywhere. A route that several tabs have opens in the first of them. */
export function openRoute<Name extends Openable>(...[name, params]: RouteArgs<Name>) {
  return navigateTo(
    placements.find((placement) => placement.name === name)!,
    params,
  );
}

function focusedRoutes(state?: NavigationState | PartialState<NavigationState>): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...focusedRoutes(route.state)] : [];
}

/** Handles a route that neither the caller's stack nor an enclosing one has, preferably within the current tab. */
export function handleUnknownRoute({ payload }: NavigationAction) {
  const { name, params } = (payload ?? {}) as { name?: string; params?: object };
  if (name === undefined) return;
  const focused = focusedRoutes(navigationRef.getRootState());
  const candidates = placements.filter((placement) => placement.name === name);
  const target = candidates.find(({ parents }) => parents[1] === focused[1]) ?? candidates[0];
  // If the route's own navigator is focused, it has left the route out for now: trying again would loop.
  if (!target || target.parents.every((parent, index) => parent === focused[index])) {
    NavigationLogger.error(`No navigator has the route "${name}"`);
  } else {
    navigationRef.dispatch(navigateTo(target, params));
  }
}
