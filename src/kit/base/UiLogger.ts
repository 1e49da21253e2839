import { createLogger } from '@/platform/log';

/** Where components report what failed: a page that doesn't open, a picker that throws. */
export const UiLogger = createLogger('UI');
