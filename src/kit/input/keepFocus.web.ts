import type { BlurEvent, ViewInstance } from 'react-native';

/** In a browser, a press blurs the field unless the default is prevented. */
export const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

/** Whether a blur event moves the focus into `view`, as the Tab key does. */
export const movesFocusInto = (blur: BlurEvent, view: ViewInstance | null) =>
  !!(view as unknown as Node | null)?.contains((blur as unknown as FocusEvent).relatedTarget as Node | null);
