import { navigationRef } from '@/routes/openRoute';
import { Promises } from '@/store';

/**
 * Whether a restart goes unnoticed: on home, on the first slide of the introduction, or before either shows. Elsewhere
 * it would lose what the citizen has entered, and during a sign-in the return from the browser.
 */
export function isAtStart() {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!route) return true;
  const isFirstSlide = route.name === 'first-use' && !(route.params as { slide?: number } | undefined)?.slide;
  return (route.name === 'main-overview' || isFirstSlide) && !Promises.login;
}
