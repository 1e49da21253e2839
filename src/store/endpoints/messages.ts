import * as v from 'valibot';

import { device } from '@/platform/device';
import { MessageActionType, type MessageType } from '@/shared/enums';
import { lenient, listOf, optionalText, textOrNumber } from '@/shared/responseSchema';

import { apiSlice } from '../api';

const tenantMessage = v.looseObject({
  id: v.fallback(textOrNumber, ''),
  /** One of `MessageType`, or a type that this version doesn't know and doesn't show. */
  type: v.string() as v.GenericSchema<MessageType>,
  /** In a theme message the word "{action}" marks the place of the link. The gates need no text. */
  message: v.fallback(v.string(), ''),
  /** When the maintenance ends. */
  to: lenient(
    v.pipe(
      v.string(),
      v.check((time) => !Number.isNaN(Date.parse(time))),
    ),
  ),
  action: lenient(
    v.looseObject({ type: lenient(v.enum(MessageActionType)), label: optionalText, url: optionalText }),
  ),
});

export type TenantMessage = v.InferOutput<typeof tenantMessage>;

export const messagesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    tenantMessages: build.query<TenantMessage[], string>({
      query: (appVersion) => ({
        url: '/tenant-config/messages',
        params: { platform: device.system, platformVersion: device.systemVersion, appVersion },
      }),
      responseSchema: listOf(tenantMessage),
    }),
  }),
});

export const { useTenantMessagesQuery } = messagesApi;
