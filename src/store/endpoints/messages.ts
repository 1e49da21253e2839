import { device } from '@/platform/device';
import type { MessageActionType, MessageType } from '@/shared/enums';

import { apiSlice } from '../api';

export type TenantMessage = {
  id: string;
  type: MessageType;
  /** In a theme message the word "{action}" marks the place of the link. */
  message: string;
  /** End of a maintenance. */
  to?: string;
  action?: { type?: MessageActionType; label?: string; url?: string };
};

export const messagesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    tenantMessages: build.query<TenantMessage[], string>({
      query: (appVersion) => ({
        url: '/tenant-config/messages',
        params: { platform: device.system, platformVersion: device.systemVersion, appVersion },
      }),
    }),
  }),
});

export const { useTenantMessagesQuery } = messagesApi;
