import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Runs the callback when the screen mounts focused, and each time it regains focus. With `isDue`, only while that
 * holds: as soon as it does, or when the citizen returns to the screen.
 */
export function useOnFocus(callback: () => unknown, isDue = true) {
  const isTime = useIsFocused() && isDue;
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (isTime) run();
  }, [isTime]);
}
