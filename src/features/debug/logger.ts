/*
 * Gives the debug screen and its modals one shared logger.
 */
import { createLogger } from '@/platform/log';

export const DebugLogger = createLogger('DEBUG');
