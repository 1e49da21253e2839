import { Pressable, type PressableProps } from '@/kit/base/Pressable';

import { keepFocus } from './keepFocus';

/**
 * A shortcut inside a field, such as the cross that empties it. It is for fingers and mice only: by keyboard or
 * screen reader the field itself does the same.
 */
export const FieldButton = (props: PressableProps) => (
  <Pressable aria-hidden focusable={false} tabIndex={-1} {...keepFocus} {...props} />
);
