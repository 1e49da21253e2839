import { createLogger } from '@/platform/log';

export const UiLogger = createLogger('UI');
