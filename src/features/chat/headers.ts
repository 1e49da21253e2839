import config from '@/config';
import { CHAT_7368_CREDENTIAL } from '@/config/chatCredential';

export const chatHeaders = (): Record<string, string> => ({
  Authorization: `Basic ${CHAT_7368_CREDENTIAL}`,
  Referer: config.TENANT,
});
