/*
 * Creates a logger named NEWS for the news feature to share.
 */
import { createLogger } from '@/platform/log';

export const NewsLogger = createLogger('NEWS');
