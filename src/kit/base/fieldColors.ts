import { useKsUiContext } from '@/kit/context';

export type FieldState = { modError?: boolean; modSuccess?: boolean; modDisabled?: boolean };
export type ChoiceState = FieldState & { checked?: boolean };

/** An input's background and border colours. Precedence: disabled, success, error. */
export function useFieldColors({ modError, modSuccess, modDisabled }: FieldState) {
  const colors = useKsUiContext().themeAwareColors;
  if (modDisabled) {
    return {
      backgroundColor: colors['ks-input-disabled-background-color'],
      borderColor: colors['ks-input-disabled-border-color'],
    };
  }
  if (modSuccess) {
    return { backgroundColor: colors['ks-success-fg-color'], borderColor: colors['ks-success-color'] };
  }
  if (modError) {
    return { backgroundColor: colors['ks-error-fg-color'], borderColor: colors['ks-error-color'] };
  }
  return undefined;
}
