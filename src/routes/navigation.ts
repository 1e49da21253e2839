import { CommonActions, NavigationContext, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { use } from 'react';

import { isBottomTabName, navigationRef } from './openRoute';
import type { BottomTabRoutes, RouteName, RouteParams } from './routes';

/** The page to open in the stack that a route holds. `initial: false` keeps the stack's first page below it. */
type Page = { screen?: RouteName; params?: object; initial?: boolean };

/** What a route takes: its screen's params or, where it holds a stack, a page of that. */
export type ParamsOf<Name extends RouteName> = { backLabel?: string } & (Name extends keyof RouteParams
  ? RouteParams[Name]
  : Page);

/** The props of a route's screen. `path` is the link's, with its query, when a link opened the screen. */
export type ScreenProps<Name extends RouteName> = {
  route: { name: Name; params: ParamsOf<Name>; path?: string };
};

type Open = <Name extends RouteName>(
  name: Name,
  ...params: object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>]
) => void;

type StackNavigation = NativeStackNavigationProp<ParamListBase, string, string>;
type AppNavigation = Omit<StackNavigation, 'navigate' | 'push' | 'replace'> &
  Record<'navigate' | 'push' | 'replace', Open>;

/** A page that is open already is returned to with its new params, not opened a second time. */
function returning(params?: Page): object | undefined {
  return params?.screen ? { ...params, pop: true, params: returning(params.params) } : params;
}

/**
 * The navigation of the stack that shows the calling screen. Routes that it lacks open in the enclosing navigators,
 * else in the tab that has them, so that a screen can open any route.
 */
export function useAppNavigation(): AppNavigation {
  const navigation = (use(NavigationContext) ?? navigationRef) as unknown as StackNavigation;
  return {
    ...navigation,
    navigate: (name: RouteName, params?: object) =>
      navigation.dispatch(CommonActions.navigate(name, returning(params), { pop: true })),
  } as unknown as AppNavigation;
}

// The names say whose routes a caller means to reach.
export {
  useAppNavigation as useAppointmentsNavigation,
  useAppNavigation as useBottomNavigation,
  useAppNavigation as useContactNavigation,
  useAppNavigation as useInboxNavigation,
  useAppNavigation as useLibraryNavigation,
  useAppNavigation as useOnboardingNavigation,
  useAppNavigation as useOverviewNavigation,
  useAppNavigation as useProfileNavigation,
  useAppNavigation as useRdxFaqNavigation,
  useAppNavigation as useRecyclingNavigation,
  useAppNavigation as useReportNavigation,
  useAppNavigation as useSportNavigation,
  useAppNavigation as useWalletNavigation,
};

export const tabNavigatorId = 'BottomTabNavigator';

/** The tab that the citizen looks at; nothing outside the tabs. */
export function useBottomNavigationActiveTab() {
  const state = useAppNavigation().getParent(tabNavigatorId)?.getState();
  const name = state?.routes[state.index ?? 0]?.name ?? '';
  return isBottomTabName(name) ? (name as (typeof BottomTabRoutes)[keyof typeof BottomTabRoutes]) : undefined;
}
