import { createLogger } from '@/platform/log';

export const OpenFilesLogger = createLogger('OPEN_FILES');
