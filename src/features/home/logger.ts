import { createLogger } from '@/platform/log';

export const OverviewLogger = createLogger('OVERVIEW');
