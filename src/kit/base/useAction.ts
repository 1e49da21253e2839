import { useState } from 'react';

import { UiLogger } from './UiLogger';

/** Runs what a press asks for. Where that takes a while, it doesn't run twice at once, and a failure is logged. */
export function useAction(action?: () => unknown) {
  const [isBusy, setIsBusy] = useState(false);
  const run = () => {
    if (isBusy) return;
    const result = action?.();
    if (!(result instanceof Promise)) return;
    setIsBusy(true);
    result.catch((error) => UiLogger.error('A press failed:', error)).finally(() => setIsBusy(false));
  };
  return { run, isBusy };
}
