import { Pressable, type PressableProps } from '@/kit/base/Pressable';

import { keepFocus } from './keepFocus';

/**
 * A button inside a field, such as the clear button. Touch and mouse only: keyboard and screen reader users do the same
 * in the field itself.
 */
export const FieldButton = (props: PressableProps) => (
  <Pressable aria-hidden focusable={false} tabIndex={-1} {...keepFocus} {...props} />
);
