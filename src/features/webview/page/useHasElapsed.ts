import { useEffect, useState } from 'react';

/** Becomes true, and stays true, once `isRunning` has been true for that many milliseconds. */
export function useHasElapsed(duration: number, isRunning: boolean) {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setHasElapsed(true), duration);
    return () => clearTimeout(timer);
  }, [duration, isRunning]);
  return hasElapsed;
}
