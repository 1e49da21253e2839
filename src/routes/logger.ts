import { createLogger } from '@/platform/log';

export const NavigationLogger = createLogger('NAVIGATION');
