import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { screenErrorBoundary } from '@/components/errorBoundary';
import { KsUiTopBar } from '@/kit/second';
import { tabNavigatorId } from '@/routes/navigation';
import type { RouteName } from '@/routes/routes';
import { spacing } from '@/theme';

type Screen = {
  name: RouteName;
  component: ComponentType<never>;
  options?: NativeStackNavigationOptions;
  initialParams?: object;
};

/** For the page on which a tab opens. */
export const firstPage = { headerBackVisible: false };
/** For pages that bring a header of their own, such as another stack. */
export const noHeader = { headerShown: false };

/** The pages of one stack under the app's header, with a back button on each. */
export function makeStack(testID: string, screens: Screen[], options?: NativeStackNavigationOptions) {
  const Stack = createNativeStackNavigator();
  const screenOptions: NativeStackNavigationOptions = {
    header: (props) => <StackHeader {...props} testID={testID} />,
    headerBackVisible: true,
    ...options,
  };
  return function StackNavigation() {
    return (
      <Stack.Navigator screenOptions={screenOptions} screenLayout={screenErrorBoundary}>
        {screens.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} component={screen.component as ComponentType} />
        ))}
      </Stack.Navigator>
    );
  };
}

function StackHeader(props: NativeStackHeaderProps & { testID: string }) {
  const navigation: NavigationProp<ParamListBase, string, string> = props.navigation;
  const { top } = useSafeAreaInsets();
  // The tabs draw a strip behind the status bar; a stack that covers them must keep clear of it by itself.
  const coversTabs = !navigation.getParent(tabNavigatorId);
  const distance = { paddingTop: top, paddingBottom: spacing['ks-spacing-xsmall'] };
  return <KsUiTopBar {...props} topBarStyle={coversTabs && distance} />;
}
