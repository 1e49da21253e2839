import {
  findFocusedRoute,
  getActionFromState,
  getStateFromPath,
  StackActions,
} from '@react-navigation/native';

import { navigationRef } from './openRoute';
import type { Destination } from './resolveLink';
import { BaseRoutes, BottomTabRoutes, DeepLinkPaths, OverviewRoutes } from './routes';

/** The navigation state for a path. Its focused route gets the path, with a leading "/". */
function screensAt(path: string) {
  const state = getStateFromPath(path.replace(/^\/?/, '/'), DeepLinkPaths);
  const params = (state && findFocusedRoute(state)?.params) as Record<string, unknown> | undefined;
  // The parser gives an array for a repeated query key and null for one without "="; screens expect strings.
  for (const [key, value] of Object.entries(params ?? {})) {
    params![key] = (Array.isArray(value) ? value[0] : value) ?? '';
  }
  return state;
}

/** Opens a path of the path table. A screen that is already open gets the new params. */
export function openPath(path: string) {
  const state = screensAt(path);
  const action = state && getActionFromState(state, DeepLinkPaths);
  if (action) navigationRef.dispatch(action);
}

/** Opens a resolved link while the app is running. */
export function openDestination(destination: Destination) {
  if ('path' in destination) return openPath(destination.path);
  const { page, params } = destination;
  const isReplacement = 'isReplacement' in destination && destination.isReplacement;
  navigationRef.dispatch(
    isReplacement ? StackActions.replace(page, params) : StackActions.push(page, params),
  );
}

/** The initial navigation state when a link launched the app. */
export function startingState(destination: Destination) {
  if ('path' in destination) return screensAt(destination.path);
  const { page: name, params } = destination;
  const home = { index: 1, routes: [{ name: OverviewRoutes.mainOverview }, { name, params }] };
  const tabs = { routes: [{ name: BottomTabRoutes.overviewNavigation, state: home }] };
  return { routes: [{ name: BaseRoutes.user, state: tabs }] };
}
