/*
 * Creates the logger that the sport link helpers write to.
 */
import { createLogger } from '@/platform/log';

export const SportLogger = createLogger('SPORT KESTRIA');
