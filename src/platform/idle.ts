import { useEffect, useState } from 'react';

/** Runs work that the first screen doesn't need once the thread is idle. Only a browser keeps to the time limit. */
export function whenIdle(work: () => void) {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(() => work(), { timeout: 2000 });
  else setTimeout(work);
}

/** False until the thread has been idle after the component mounted. */
export function useHasIdled() {
  const [hasIdled, setHasIdled] = useState(false);
  useEffect(() => whenIdle(() => setHasIdled(true)), []);
  return hasIdled;
}
