import type { Ref } from 'react';
import type { PressableProps as NativeProps, ViewInstance } from 'react-native';

export type PressableProps = NativeProps & {
  /** An accessibility hint, for when the label doesn't describe the action. */
  hint?: string;
  /** For a control that people tap quickly on purpose, such as "next month": see doubleTap.ts. */
  mayRepeat?: boolean;
  ref?: Ref<ViewInstance>;
};
