import type { BlurEvent, View } from 'react-native';

/** On a phone a press beside a field leaves the focus where it is. */
export const keepFocus = {};

/** On a phone a field that loses the focus hands it to nothing else. */
export const movesFocusInto = (_blur: BlurEvent, _view: View | null) => false;
