import type { InputFieldProps } from '@/kit/input/InputField';

/**
 * In a browser a field opens something when it is pressed, or with Enter: somebody who passes by keyboard only wants
 * to go on, and what closes gives the focus back.
 */
export const opensWith = (open: (() => void) | undefined, onFocus: InputFieldProps['onFocus']) => ({
  onFocus,
  readOnly: true,
  onClick: open,
  onSubmitEditing: open,
  blurOnSubmit: false,
});
