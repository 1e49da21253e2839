import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';

import {
  BaseRoutes,
  BottomTabRoutes,
  CommonRoutes,
  ContactRoutes,
  InboxRoutes,
  OverviewRoutes,
  ProfileRoutes,
  type RouteName,
  screenNames,
  WalletRoutes,
} from './routes';

/** The app's navigation for who stands outside its screens. What it is told, it does for the page in view. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export const isBottomTabName = (name: string) => Object.values<string>(BottomTabRoutes).includes(name);

const stacks: [tab: string, routes: Record<string, string>][] = [
  [BottomTabRoutes.overviewNavigation, { ...OverviewRoutes, ...CommonRoutes }],
  [BottomTabRoutes.inbox, InboxRoutes],
  [BottomTabRoutes.wallet, WalletRoutes],
  [BottomTabRoutes.contact, ContactRoutes],
  [BottomTabRoutes.profile, ProfileRoutes],
];

/** The action that opens a tab, or a page in the first tab whose stack has it, from wherever the citizen is. */
export function openRoute(name: RouteName, params?: object) {
  const [tab] = stacks.find(([, routes]) => Object.values(routes).includes(name)) ?? [];
  const target = isBottomTabName(name)
    ? { screen: name, params }
    : { screen: tab, params: { screen: name, params, initial: false, pop: true } };
  return CommonActions.navigate(BaseRoutes.user, { ...target, pop: true }, { pop: true });
}

/** A screen asked for a route that neither its own stack nor an enclosing one has. */
export function handleUnknownRoute({ payload }: NavigationAction) {
  const { name = '', params } = (payload ?? {}) as { name?: string; params?: object };
  if (name in screenNames) navigationRef.dispatch(openRoute(name as RouteName, params));
}
