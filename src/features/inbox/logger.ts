import { createLogger } from '@/platform/log';

export const InboxLogger = createLogger('INBOX');
