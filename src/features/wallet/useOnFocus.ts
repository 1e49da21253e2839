import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls back each time the screen comes into view. */
export function useOnFocus(callback: () => unknown) {
  const isFocused = useIsFocused();
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (isFocused) run();
  }, [isFocused]);
}
