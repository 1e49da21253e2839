import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/** The last thing on a page with fields: as high as the keyboard while that is open, so that nothing lies under it. */
export function KeyboardSpacer() {
  // Minus the keyboard's height.
  const { height } = useReanimatedKeyboardAnimation();
  return <Animated.View style={useAnimatedStyle(() => ({ height: -height.get() }))} />;
}
