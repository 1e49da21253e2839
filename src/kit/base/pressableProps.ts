import type { Ref } from 'react';
import type { PressableProps as NativeProps, View } from 'react-native';

export type PressableProps = NativeProps & {
  /** What happens on a press, where the label doesn't tell. */
  hint?: string;
  ref?: Ref<View>;
};
