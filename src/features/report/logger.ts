import { createLogger } from '@/platform/log';

export const ReportLogger = createLogger('Report');
