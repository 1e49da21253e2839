/*
 * Creates the logger that the events code shares, named EVENTS.
 */
import { createLogger } from '@/platform/log';

export const EventsLogger = createLogger('EVENTS');
