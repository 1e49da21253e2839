import { useId } from 'react';

import { Text } from '@/platform/text';

/** Browsers have no accessibility hints, so a hidden text describes the control. */
export function useHint(hint?: string) {
  const id = useId();
  if (!hint) return { hintProps: {}, hintText: null };
  return {
    hintProps: { 'aria-describedby': id },
    hintText: (
      <Text id={id} style={{ display: 'none' }}>
        {hint}
      </Text>
    ),
  };
}
