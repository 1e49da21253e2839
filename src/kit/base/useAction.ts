import { useState } from 'react';

import { UiLogger } from './UiLogger';

/** Wraps a press handler: ignores presses while an async handler is pending, and logs its failure. */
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
