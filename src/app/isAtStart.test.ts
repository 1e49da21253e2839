import { findFocusedRoute } from '@react-navigation/native';

import { navigationRef } from '@/routes/openRoute';
import { Promises } from '@/store';

import { isAtStart } from './isAtStart';

type State = { type: string; index: number; routes: { name: string; params?: object; state?: State }[] };

const stack = (...routes: State['routes']): State => ({ type: 'stack', index: routes.length - 1, routes });
const tabs = (index: number, contact: string[] = []) => ({
  name: 'user',
  state: {
    type: 'tab',
    index,
    routes: [
      { name: 'overview', state: stack({ name: 'main-overview' }) },
      { name: 'contact', state: stack({ name: 'contact-overview' }, ...contact.map((name) => ({ name }))) },
    ],
  },
});
const slide = (number?: number) => ({
  name: 'onboarding',
  state: stack({ name: 'first-use', params: { slide: number } }),
});
const login = { state: '', resolve: () => {}, reject: () => {} };

test.each([
  ['before the first screen', {}, true],
  ['on home', { state: stack(tabs(0)) }, true],
  ['on another tab', { state: stack(tabs(1)) }, false],
  ['on home, with a form in another tab', { state: stack(tabs(0, ['contact-form'])) }, false],
  ['in a flow above home', { state: stack(tabs(0), { name: 'reports' }) }, false],
  ['on the first slide', { state: stack(slide()) }, true],
  ['on the second slide', { state: stack(slide(1)) }, false],
  ['on the first slide, during a sign-in', { state: stack(slide()), login }, false],
])('%s', (_, { state, login }: { state?: State; login?: typeof Promises.login }, expected) => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(!!state);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(state as never);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(state && (findFocusedRoute(state) as never));
  Promises.login = login;
  expect(isAtStart()).toBe(expected);
});
