import type { DebugRouteParams } from '@/routes/params/debug';

import type { Samples } from './types.ts';

const image = { maxWidth: 4000, maxHeight: 4000, quality: 0.3 };
export const debugMode = { app: { debug: { enabled: true, image } } };

export const debug: Samples<keyof DebugRouteParams> = {
  debug: { state: debugMode },
};
