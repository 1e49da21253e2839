import { translate } from '@/i18n';
import { formatLongDate, isWithinOneMonth, isWithinSixMonths } from '@/shared/dates';

import type { EboxItem, EboxPaymentInfo, InboxNotification } from './records';

/** "Beschikbaar tot …", urgent during the last month. Nothing for a date more than six months ago. */
export function expiryOf(date: string | undefined) {
  if (!isWithinSixMonths(date)) return undefined;
  const isUrgent = isWithinOneMonth(date);
  const text = `${translate('inbox:expiresOn')} ${formatLongDate(date)}`;
  return { isUrgent, text: isUrgent ? `${translate('inbox:urgent')}: ${text}` : text };
}

const sentence = (...pieces: (string | false | undefined)[]) => pieces.filter(Boolean).join(' ');

export function notificationLabel({ isRead, title, description, date, expiryDate }: InboxNotification) {
  const expiry = expiryOf(expiryDate);
  return sentence(
    !isRead && translate('inbox:items.new'),
    title,
    description,
    '-',
    formatLongDate(date),
    expiry && `- ${expiry.text}`,
  );
}

export const senderName = ({ application, organisation }: EboxItem) =>
  application?.name || organisation?.name;

export const isMarkedAsPaid = (payment?: EboxPaymentInfo) => payment?.paymentStatus?.markedAsPaid === true;

function documentState({ registeredMail, paymentInfo }: EboxItem) {
  if (registeredMail) return translate('inbox:eBox.registeredMail.a11yLabel');
  if (!paymentInfo) return undefined;
  return isMarkedAsPaid(paymentInfo)
    ? translate('inbox:eBox.invoice.status.paid.a11yLabel')
    : translate('inbox:eBox.invoice.status.unpaid.a11yLabel');
}

export function documentLabel(item: EboxItem) {
  const state = documentState(item);
  const sender = senderName(item);
  return sentence(
    !item.read && translate('inbox:items.new'),
    `${item.subject ?? ''}${state ? `. ${state}.` : ''}`,
    sender && `${translate('common:general.from')} ${sender}`,
    formatLongDate(item.receivedAt),
    expiryOf(item.expiresAt)?.text,
  );
}

export const UNKNOWN_AMOUNT = '-';

/** Two decimals after a point. An amount that is missing or unreadable never shows as zero. */
export function formatAmount(amount?: number | string) {
  const value = amount === '' ? NaN : Number(amount);
  return Number.isFinite(value) ? value.toFixed(2) : UNKNOWN_AMOUNT;
}

export const formatIban = (iban = '') => iban.replace(/\s/g, '').replace(/.{4}(?=.)/g, '$& ');
