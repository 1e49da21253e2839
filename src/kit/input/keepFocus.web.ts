import type { BlurEvent, View } from 'react-native';

/** In a browser a press takes the focus from the field, unless it is told not to. */
export const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

/** Whether a blur event takes the focus to something inside `view`, as the Tab key does. */
export const movesFocusInto = (blur: BlurEvent, view: View | null) =>
  !!(view as unknown as Node | null)?.contains((blur as unknown as FocusEvent).relatedTarget as Node | null);
