import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, StackActions } from '@react-navigation/native';

type Press = Pick<BottomTabBarProps, 'navigation' | 'state'> & {
  route: BottomTabBarProps['state']['routes'][number];
};

/** Brings a tab to the front with its stack at the first screen. */
export function openTab({ navigation, state, route }: Press) {
  // The stack of the tab in front listens to this event, and goes back to its first screen by itself.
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
