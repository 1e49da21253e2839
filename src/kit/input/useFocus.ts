import type { TextInputProps } from 'react-native';

import { useBoolean } from '@/shared/hooks/useBoolean';

type Listeners = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** Tracks a field's focus. The caller's `onFocus` and `onBlur` run first. */
export function useFocus({ onFocus, onBlur }: Listeners): [boolean, Required<Listeners>] {
  const [isFocused, { on, off }] = useBoolean();
  return [
    isFocused,
    {
      onFocus(event) {
        onFocus?.(event);
        on();
      },
      onBlur(event) {
        onBlur?.(event);
        off();
      },
    },
  ];
}
