import type { Ref } from 'react';
import type { PressableProps as NativeProps, View } from 'react-native';

export type PressableProps = NativeProps & {
  /** An accessibility hint, for when the label doesn't describe the action. */
  hint?: string;
  ref?: Ref<View>;
};
