import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef } from '@/routes/openRoute';
import { Promises } from '@/store';

type State = NavigationState | PartialState<NavigationState>;

/** Whether a screen is open above a first one, also in a tab that is out of view. */
const hasOpenedScreens = (state?: State): boolean =>
  !!state &&
  ((state.type !== 'tab' && state.routes.length > 1) ||
    state.routes.some((route) => hasOpenedScreens(route.state)));

/**
 * Whether a restart goes unnoticed: on home, on the first slide of the introduction, or before either shows. Elsewhere
 * it would lose what the citizen has entered, and during a sign-in the return from the browser.
 */
export function isAtStart() {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!route) return true;
  const isFirstSlide = route.name === 'first-use' && !(route.params as { slide?: number } | undefined)?.slide;
  const isOnFirstScreen = route.name === 'main-overview' || isFirstSlide;
  return isOnFirstScreen && !hasOpenedScreens(navigationRef.getRootState()) && !Promises.login;
}
