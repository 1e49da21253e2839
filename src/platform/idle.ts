import { useEffect, useState } from 'react';

const MAX_WAIT = 2000;

/** Runs work that the first screen doesn't need once the thread is idle, or after two seconds if it stays busy. */
export function whenIdle(work: () => void) {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback !== 'function') return void setTimeout(work);
  let hasRun = false;
  const run = () => {
    if (hasRun) return;
    hasRun = true;
    clearTimeout(timer);
    work();
  };
  // React Native ignores the callback's `timeout` option.
  const timer = setTimeout(run, MAX_WAIT);
  requestIdleCallback(run);
}

/** False until the thread has been idle after the component mounted. */
export function useHasIdled() {
  const [hasIdled, setHasIdled] = useState(false);
  useEffect(() => whenIdle(() => setHasIdled(true)), []);
  return hasIdled;
}
