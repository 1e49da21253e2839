import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, StackActions } from '@react-navigation/native';

type Press = Pick<BottomTabBarProps, 'navigation' | 'state'> & {
  route: BottomTabBarProps['state']['routes'][number];
};

/** Switches to a tab and resets its stack to the first screen. */
export function openTab({ navigation, state, route }: Press) {
  // The active tab's stack listens to this event and pops to its first screen.
  const { defaultPrevented } = navigation.emit({
    type: 'tabPress',
    target: route.key,
    canPreventDefault: true,
  });
  const isInFront = state.routes[state.index]?.key === route.key;
  if (isInFront || defaultPrevented) return;

  const stack = route.state;
  if (stack?.key && stack.index) navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
  navigation.dispatch({ ...CommonActions.navigate(route.name, route.params), target: state.key });
}
