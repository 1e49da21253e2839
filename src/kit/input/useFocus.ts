import type { TextInputProps } from 'react-native';

import { useBoolean } from '@/shared/hooks/useBoolean';

type Listeners = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** Whether a field has the focus. Its owner hears of a change first. */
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
