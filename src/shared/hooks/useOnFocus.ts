import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs the callback when the screen mounts focused, and each time it regains focus. */
export function useOnFocus(callback: () => unknown) {
  const isFocused = useIsFocused();
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (isFocused) run();
  }, [isFocused]);
}
