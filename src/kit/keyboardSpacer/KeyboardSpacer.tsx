import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/** A spacer with the keyboard's height. Put it last on a page with fields, so that the keyboard covers nothing. */
export function KeyboardSpacer() {
  // The keyboard's height, negated.
  const { height } = useReanimatedKeyboardAnimation();
  return <Animated.View style={useAnimatedStyle(() => ({ height: -height.get() }))} />;
}
