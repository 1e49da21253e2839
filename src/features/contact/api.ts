import * as v from 'valibot';

import { device } from '@/platform/device';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';
import { apiSlice } from '@/store';

const slot = v.object({ from: optionalText, to: optionalText, remark: optionalText });
const exception = v.object({ date: v.string(), information: optionalText, hours: lenient(listOf(slot)) });

const channel = v.object({
  /** A `ChannelType`, unless the backend has added one. */
  type: v.string(),
  name: v.string(),
  icon: optionalText,
  url: optionalText,
  value: lenient(v.object({ address: v.string() })),
  information: optionalText,
  availability: lenient(
    v.object({
      /** The slots of each weekday, Sunday first. An unreadable day keeps its position. */
      hours: lenient(v.array(v.fallback(listOf(slot), []))),
      exceptions: lenient(listOf(exception)),
      remark: optionalText,
      openInformation: optionalText,
      closedInformation: optionalText,
      exceptionallyClosedInformation: optionalText,
    }),
  ),
  /** Lets the backend close a channel within its hours. */
  openingHours: lenient(v.object({ isOpen: lenient(v.boolean()), active: lenient(v.boolean()) })),
});

const socialLink = v.object({
  description: optionalText,
  text: v.string(),
  url: v.string(),
  icon: optionalText,
});

const contact = v.object({
  key: optionalText,
  name: optionalText,
  subject: optionalText,
  about: optionalText,
  channels: listOf(channel),
  social: lenient(v.object({ description: optionalText, media: lenient(listOf(socialLink)) })),
});

export type Slot = v.InferOutput<typeof slot>;
export type ClosingDay = v.InferOutput<typeof exception>;
export type ContactChannel = v.InferOutput<typeof channel>;
export type SocialLink = v.InferOutput<typeof socialLink>;
export type Contact = v.InferOutput<typeof contact>;

type Question = { firstName: string; lastName: string; email: string; message: string };

const contactApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getContactByTenant: build.query<Contact[], { tenant: string }>({
      query: ({ tenant }) => `/contact/${encodeURIComponent(tenant)}`,
      responseSchema: listOf(contact),
      keepUnusedDataFor: 1,
    }),
    sendMail: build.mutation<unknown, Question>({
      query: ({ firstName, lastName, email, message }) => ({
        url: '/contact/send',
        method: 'POST',
        body: {
          campaign: '7368',
          url: device.bundleId,
          name: lastName,
          first_name: firstName,
          mail: email,
          question: message,
        },
        // Only the status counts: a body that isn't JSON must not turn a sent question into a failure.
        responseHandler: 'text',
      }),
    }),
  }),
});

export const { useGetContactByTenantQuery, useSendMailMutation } = contactApi;
