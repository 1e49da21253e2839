import { getActionFromState, getStateFromPath, StackActions } from '@react-navigation/native';

import { navigationRef } from './openRoute';
import type { Destination } from './resolveLink';
import { BaseRoutes, BottomTabRoutes, DeepLinkPaths, OverviewRoutes } from './routes';

/** The screens that a path of the path table names. The last one is told the path, which then begins with "/". */
const screensAt = (path: string) => getStateFromPath(path.replace(/^\/?/, '/'), DeepLinkPaths);

/** Opens what a path of the path table names. A page that is open already takes the new params. */
export function openPath(path: string) {
  const state = screensAt(path);
  const action = state && getActionFromState(state, DeepLinkPaths);
  if (action) navigationRef.dispatch(action);
}

/** Opens what a link leads to while the app runs. */
export function openDestination(destination: Destination) {
  if ('path' in destination) return openPath(destination.path);
  const { page, params } = destination;
  const isReplacement = 'isReplacement' in destination && destination.isReplacement;
  navigationRef.dispatch(
    isReplacement ? StackActions.replace(page, params) : StackActions.push(page, params),
  );
}

/** The screens that stand open when a link has started the app. */
export function startingState(destination: Destination) {
  if ('path' in destination) return screensAt(destination.path);
  const { page: name, params } = destination;
  const home = { index: 1, routes: [{ name: OverviewRoutes.mainOverview }, { name, params }] };
  const tabs = { routes: [{ name: BottomTabRoutes.overviewNavigation, state: home }] };
  return { routes: [{ name: BaseRoutes.user, state: tabs }] };
}
