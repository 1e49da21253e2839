import {
  KeyboardAvoidingView as NativeAvoidingView,
  KeyboardProvider as NativeProvider,
  KeyboardStickyView as NativeStickyView,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import type { Keyboard } from './types';

export const KeyboardProvider: Keyboard['KeyboardProvider'] = NativeProvider;

export const KeyboardAvoidingView: Keyboard['KeyboardAvoidingView'] = (props) => (
  <NativeAvoidingView behavior="padding" automaticOffset {...props} />
);

export const KeyboardStickyView: Keyboard['KeyboardStickyView'] = (props) => <NativeStickyView {...props} />;

export const KeyboardSpacer: Keyboard['KeyboardSpacer'] = () => {
  // The keyboard's height, negated.
  const { height } = useReanimatedKeyboardAnimation();
  return <Animated.View style={useAnimatedStyle(() => ({ height: -height.get() }))} />;
};
