import { Keyboard } from 'react-native';

import { oncePerTap } from '@/kit/base/doubleTap';
import type { InputFieldProps } from '@/kit/input/InputField';

type Opening = Pick<InputFieldProps, 'onFocus' | 'onPress'>;

/** Props that make a field open its picker on focus. */
export const opensWith = (open: (() => void) | undefined, onFocus: Opening['onFocus']): Opening => ({
  onFocus: (event) => {
    // With the focus, the field wouldn't open a second time. An iPhone would also give the focus back when the picker
    // closes, which would open it again.
    Keyboard.dismiss();
    open?.();
    onFocus?.(event);
  },
  // Only has the tap remembered: the second half of a double tap would close the picker.
  onPress: oncePerTap(() => {}),
});
