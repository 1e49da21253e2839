import type { Translate } from '@/i18n';
import { formatLongDate, isWithinOneMonth, isWithinSixMonths } from '@/shared/dates';

import type { EboxItem, EboxPaymentInfo, InboxNotification } from './records';

type T = Translate<'inbox'>;

/** "Beschikbaar tot …", urgent during the last month. Nothing for a date more than six months ago. */
export function expiryOf(date: string | undefined, t: T) {
  if (!isWithinSixMonths(date)) return undefined;
  const isUrgent = isWithinOneMonth(date);
  const text = `${t('expiresOn')} ${formatLongDate(date)}`;
  return { isUrgent, text: isUrgent ? `${t('urgent')}: ${text}` : text };
}

const sentence = (...pieces: (string | false | undefined)[]) => pieces.filter(Boolean).join(' ');

export function notificationLabel({ isRead, title, description, date, expiryDate }: InboxNotification, t: T) {
  const expiry = expiryOf(expiryDate, t);
  return sentence(
    !isRead && t('items.new'),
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

function documentState({ registeredMail, paymentInfo }: EboxItem, t: T) {
  if (registeredMail) return t('eBox.registeredMail.a11yLabel');
  if (!paymentInfo) return undefined;
  return isMarkedAsPaid(paymentInfo)
    ? t('eBox.invoice.status.paid.a11yLabel')
    : t('eBox.invoice.status.unpaid.a11yLabel');
}

export function documentLabel(item: EboxItem, t: T) {
  const state = documentState(item, t);
  const sender = senderName(item);
  return sentence(
    !item.read && t('items.new'),
    `${item.subject ?? ''}${state ? `. ${state}.` : ''}`,
    sender && `${t('common:general.from')} ${sender}`,
    formatLongDate(item.receivedAt),
    expiryOf(item.expiresAt, t)?.text,
  );
}

export const UNKNOWN_AMOUNT = '-';

/** Two decimals after a point. An amount that is missing or unreadable never shows as zero. */
export function formatAmount(amount?: number | string) {
  const value = amount === '' ? NaN : Number(amount);
  return Number.isFinite(value) ? value.toFixed(2) : UNKNOWN_AMOUNT;
}

export const formatIban = (iban = '') => iban.replace(/\s/g, '').replace(/.{4}(?=.)/g, '$& ');
