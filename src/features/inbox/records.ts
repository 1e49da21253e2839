import * as v from 'valibot';

import { lenient, listOf, optionalText } from '@/shared/responseSchema';

const id = v.pipe(v.string(), v.nonEmpty());
const flag = lenient(v.boolean());

const pair = v.object({ key: v.string(), value: v.unknown() });
const textPair = v.object({ key: v.string(), value: v.string() });

const notificationFields = {
  id,
  title: v.string(),
  description: optionalText,
  date: v.string(),
  expiryDate: optionalText,
  isRead: flag,
  /** A `NotificationType`. */
  type: optionalText,
  category: lenient(v.object({ code: v.string() })),
  registeredMail: flag,
  /** The eBox document that this notification announces. */
  eboxId: optionalText,
  webviewDetailUrl: optionalText,
  /** The feedback thread or dossier that it belongs to. */
  threadId: optionalText,
  supplier: lenient(v.object({ name: optionalText })),
  sender: lenient(
    v.object({ name: optionalText, website: optionalText, phone: optionalText, email: optionalText }),
  ),
};

/** A notification of the list, which keeps only the pairs with a text value. */
export const listedNotification = v.object({
  ...notificationFields,
  keyValuePairs: lenient(listOf(textPair)),
});
export const singleNotification = v.object({ ...notificationFields, keyValuePairs: lenient(listOf(pair)) });

const eboxSender = v.object({
  name: optionalText,
  url: optionalText,
  phone: optionalText,
  email: optionalText,
  /** A path below `BFA_URL`. */
  logoUrl: optionalText,
});

/** `mainContent` marks the attachment that is the document itself. */
const eboxAttachment = v.object({ id, title: v.string(), mainContent: flag });

/** The citizen's own note that they have paid. It moves no money. */
const eboxPaymentStatus = v.object({
  markedAsPaid: flag,
  dateMarkedAsPaid: optionalText,
  markAsPaidUrl: optionalText,
  markToPayUrl: optionalText,
});

const euros = lenient(v.union([v.number(), v.string()]));

const eboxPaymentInfo = v.object({
  totalAmount: euros,
  vatAmount: euros,
  expirationDate: optionalText,
  iban: optionalText,
  bic: optionalText,
  /** The payment reference. */
  message: optionalText,
  paymentLink: optionalText,
  paymentStatus: lenient(eboxPaymentStatus),
});

export const eboxItem = v.object({
  id,
  subject: optionalText,
  receivedAt: v.string(),
  expiresAt: optionalText,
  read: flag,
  registeredMail: flag,
  application: lenient(eboxSender),
  organisation: lenient(eboxSender),
  attachments: lenient(listOf(eboxAttachment)),
  paymentInfo: lenient(eboxPaymentInfo),
});

export const eboxList = v.object({
  items: listOf(eboxItem),
  unreadCount: lenient(v.number()),
  /** False when the backend could not fetch every document. */
  complete: flag,
});

export type InboxNotification = v.InferOutput<typeof listedNotification>;
export type EboxSender = v.InferOutput<typeof eboxSender>;
export type EboxAttachment = v.InferOutput<typeof eboxAttachment>;
export type EboxPaymentStatus = v.InferOutput<typeof eboxPaymentStatus>;
export type EboxPaymentInfo = v.InferOutput<typeof eboxPaymentInfo>;
export type EboxItem = v.InferOutput<typeof eboxItem>;
export type EboxList = v.InferOutput<typeof eboxList>;
