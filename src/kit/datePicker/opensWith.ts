import type { InputFieldProps } from '@/kit/input/InputField';

type OnFocus = InputFieldProps['onFocus'];

/** Props that make a field open its picker on focus. */
export const opensWith = (open: (() => void) | undefined, onFocus: OnFocus): { onFocus: OnFocus } => ({
  onFocus: (event) => {
    open?.();
    onFocus?.(event);
  },
});
