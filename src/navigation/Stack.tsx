import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { screenErrorBoundary } from '@/components/errorBoundary';
import { translate } from '@/i18n';
import { KsUiTopBar } from '@/kit/second';
import { type ScreenProps, tabNavigatorId } from '@/routes/navigation';
import { type NavigatorName, navigators, type RoutesOf } from '@/routes/navigators';
import type { Openable, ParamsOf, ScreenName } from '@/routes/params';
import { spacing } from '@/theme';

type Screen<Name extends Openable> = {
  /**
   * Called when the route first opens; must return the same component every time. Metro inlines imports at their
   * first use, so a screen that is only mentioned in here is not loaded before then.
   */
  getComponent: () => (props: Name extends ScreenName ? ScreenProps<Name> : object) => ReactNode;
  options?: NativeStackNavigationOptions;
  initialParams?: Partial<ParamsOf<Name>>;
};

/** A screen for each of the routes. One whose props belong to another route does not compile. */
export type Screens<Names extends Openable> = { [Name in Names]: Screen<Name> };

/** For the first screen of a tab. */
export const noBackButton = { headerBackVisible: false };
/** For screens with a header of their own, such as a nested stack. */
export const noHeader = { headerShown: false };
/** For every native stack. By default, iOS 26 closes a screen on a swipe anywhere, also on a map or in a web form. */
export const swipeFromEdge = { fullScreenGestureEnabled: false };
/** For stacks that are opened from home. */
export const backToOverview = { headerBackTitle: translate('general.overview') };

type Props<Name extends NavigatorName> = {
  name: Name;
  testID: string;
  screens: NoInfer<Screens<RoutesOf<Name>>>;
  /** Routes that the stack doesn't have at the moment. An open one closes; an emptied stack opens its first route. */
  without?: NoInfer<RoutesOf<Name>>[];
  /** Defaults for all its screens. */
  options?: NativeStackNavigationOptions;
};

/** The navigators are untyped; `Screens` has already checked the component against its route. */
export const screenProps = (screen: object) => screen as { getComponent: () => ComponentType };

const Native = createNativeStackNavigator();

/** A stack with the routes that `routes/navigators.ts` gives it, under the app's top bar. */
export function Stack<Name extends NavigatorName>({ name, testID, screens, without, options }: Props<Name>) {
  const routes: readonly RoutesOf<Name>[] = navigators[name];
  return (
    <Native.Navigator
      screenLayout={screenErrorBoundary}
      screenOptions={{
        header: (props) => <StackHeader {...props} testID={testID} />,
        headerBackVisible: true,
        ...swipeFromEdge,
        ...options,
      }}
    >
      {routes
        .filter((route) => !without?.includes(route))
        .map((route) => (
          <Native.Screen key={route} name={route} {...screenProps(screens[route])} />
        ))}
    </Native.Navigator>
  );
}

function StackHeader(props: NativeStackHeaderProps & { testID: string }) {
  const navigation: NavigationProp<ParamListBase, string, string> = props.navigation;
  const { top } = useSafeAreaInsets();
  // The tabs draw a strip behind the status bar; a stack that covers them needs its own padding.
  const coversTabs = !navigation.getParent(tabNavigatorId);
  const padding = { paddingTop: top, paddingBottom: spacing['ks-spacing-xsmall'] };
  return <KsUiTopBar {...props} topBarStyle={coversTabs && padding} />;
}
