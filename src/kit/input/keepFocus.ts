import type { BlurEvent, ViewInstance } from 'react-native';

/** On a phone, pressing outside a field doesn't blur it. */
export const keepFocus = {};

/** On a phone, a blur has no related target. */
export const movesFocusInto = (_blur: BlurEvent, _view: ViewInstance | null) => false;
