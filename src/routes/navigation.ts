import {
  CommonActions,
  type NavigationAction,
  NavigationContext,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useContext } from 'react';

import { isBottomTabName } from './navigators';
import { navigationRef } from './openRoute';
import type { Openable, ParamsOf, ReceivedParams, RouteArgs, ScreenName } from './params';

/** The props of a route's screen. `path` is set, with its query, when a link opened the screen. */
export type ScreenProps<Name extends ScreenName> = {
  route: { key: string; name: Name; params: ReceivedParams<Name>; path?: string };
  testID?: string;
};

type StackNavigation = NativeStackNavigationProp<ParamListBase, string, string>;
type OpenMethod = 'navigate' | 'push' | 'replace' | 'popTo';

export type AppNavigation<Own extends ScreenName = ScreenName> = Pick<
  StackNavigation,
  'addListener' | 'dispatch' | 'getParent' | 'goBack' | 'isFocused' | 'setOptions'
> &
  Record<OpenMethod, <Name extends Openable>(...route: RouteArgs<Name>) => void> & {
    setParams: (params: Partial<ParamsOf<Own>>) => void;
  };

/** Makes nested navigators go back to a screen that is already open, in place of opening it twice. */
function withPop(params?: { screen?: string; params?: object }): object | undefined {
  return params?.screen ? { ...params, pop: true, params: withPop(params.params) } : params;
}

/**
 * The navigation object of the calling screen. `navigate` opens any route by its own name: in the screen's stack if
 * that has it, else in an enclosing one, else wherever `navigators.ts` places it. To choose the tab yourself, nest:
 * `navigate('profile', { screen: 'webview', params, initial: false })`. `Own`, the screen's route, types `setParams`.
 *
 * Once the screen is out of view it opens and closes nothing: a late response must not end what the citizen does by
 * then. What must still happen waits for their return: see `useOnFocus`.
 */
export function useAppNavigation<Own extends ScreenName = ScreenName>() {
  const navigation = (useContext(NavigationContext) ?? navigationRef) as unknown as StackNavigation;
  const dispatch = (action: NavigationAction) => {
    if (navigation.isFocused()) navigation.dispatch(action);
  };
  return {
    ...navigation,
    dispatch,
    navigate: (name: Openable, params?: object) =>
      dispatch(CommonActions.navigate(name, withPop(params), { pop: true })),
    push: (name: Openable, params?: object) => dispatch(StackActions.push(name, params)),
    replace: (name: Openable, params?: object) => dispatch(StackActions.replace(name, params)),
    popTo: (name: Openable, params?: object) => dispatch(StackActions.popTo(name, params)),
    goBack: () => dispatch(CommonActions.goBack()),
  } as unknown as AppNavigation<Own>;
}

// Aliases that tell the reader which stack a caller is in.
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

/** The active tab; undefined outside the tabs. */
export function useBottomNavigationActiveTab() {
  const state = useAppNavigation().getParent(tabNavigatorId)?.getState();
  const name = state?.routes[state.index ?? 0]?.name ?? '';
  return isBottomTabName(name) ? name : undefined;
}
