import { oncePerTap } from '@/kit/base/doubleTap';
import type { InputFieldProps } from '@/kit/input/InputField';

/**
 * In a browser the picker opens on a press or Enter, not on focus: tabbing through must not open it, and closing it
 * returns the focus to the field.
 */
export const opensWith = (open: (() => void) | undefined, onFocus: InputFieldProps['onFocus']) => ({
  onFocus,
  readOnly: true,
  onClick: oncePerTap(open),
  onSubmitEditing: open,
  submitBehavior: 'submit' as const,
});
