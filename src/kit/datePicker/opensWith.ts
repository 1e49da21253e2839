import { isSecondTap } from '@/kit/base/doubleTap';
import type { InputFieldProps } from '@/kit/input/InputField';

type Opening = Pick<InputFieldProps, 'onFocus' | 'onPress'>;

/** Props that make a field open its picker on focus, and on a press while it has kept the focus. */
export const opensWith = (open: (() => void) | undefined, onFocus: Opening['onFocus']): Opening => ({
  onFocus: (event) => {
    open?.();
    onFocus?.(event);
  },
  onPress: (event) => void (isSecondTap(event) || open?.()),
});
