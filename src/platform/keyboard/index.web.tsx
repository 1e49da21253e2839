// A browser moves the page for its keyboard by itself.
import { View } from 'react-native';

import type { Keyboard } from './types';

export const KeyboardProvider: Keyboard['KeyboardProvider'] = ({ children }) => children;

export const KeyboardAvoidingView: Keyboard['KeyboardAvoidingView'] = ({ enabled, ...props }) => (
  <View {...props} />
);

export const KeyboardStickyView: Keyboard['KeyboardStickyView'] = ({ children }) => <View>{children}</View>;

export const KeyboardSpacer: Keyboard['KeyboardSpacer'] = () => null;
