import type { InputFieldProps } from '@/kit/input/InputField';

type OnFocus = InputFieldProps['onFocus'];

/** Properties with which a field opens something when it takes the focus. */
export const opensWith = (open: (() => void) | undefined, onFocus: OnFocus): { onFocus: OnFocus } => ({
  onFocus: (event) => {
    open?.();
    onFocus?.(event);
  },
});
