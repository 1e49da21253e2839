import { useEffect, useState } from 'react';

/** Becomes true, and stays true, once `isRunning` has been true for that many milliseconds. */
export function useHasElapsed(duration: number, isRunning = true) {
  const [hasElapsed, setHasElapsed] = useState(isRunning && duration === 0);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setHasElapsed(true), duration);
    return () => clearTimeout(timer);
  }, [duration, isRunning]);
  return hasElapsed;
}
