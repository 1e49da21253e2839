import { isSameDay } from 'date-fns/isSameDay';
import { parseISO } from 'date-fns/parseISO';

import { translate } from '@/i18n';

import type { ClosingDay, ContactChannel, Slot } from './api';
import { isChatChannel, isEmailChannel, isLocationChannel, isTelephoneChannel } from './channels';

/** NaN for a text that is not a time of day, so that every comparison with it fails. */
function todayAt(time: string, now: Date) {
  const match = /^([01]?\d|2[0-3]):([0-5]\d)$/.exec(time);
  return match ? new Date(now).setHours(Number(match[1]), Number(match[2]), 0, 0) : NaN;
}

/** Both bounds are excluded. */
const holds = ({ from = '09:00', to = '19:00' }: Slot, now: Date) =>
  todayAt(from, now) < now.getTime() && now.getTime() < todayAt(to, now);

const getTodaysInfo = (hours: Slot[][], now: Date) => hours[now.getDay()] ?? [];

/** `index` is today's last slot that contains `now`, else 0. A slot without both bounds is closed. */
function isOpen(hours: Slot[][], now: Date) {
  const slots = getTodaysInfo(hours, now);
  const index = Math.max(0, slots.map((slot) => holds(slot, now)).lastIndexOf(true));
  const slot = slots[index];
  return { open: !!slot?.from && !!slot.to && holds(slot, now), index };
}

const isExceptionToday = (exceptions: ClosingDay[], now: Date) =>
  exceptions.some(({ date }) => isSameDay(parseISO(date), now));

/** Whether the channel is closed at `now`, and the status line that goes with it. */
export function channelClosedLabelFn(
  channel: ContactChannel,
  now: Date,
): { closed: boolean; label?: string } {
  const { availability, openingHours } = channel;
  if (isEmailChannel(channel)) return { closed: false, label: availability?.openInformation };
  const keepsHours = isChatChannel(channel) || isLocationChannel(channel) || isTelephoneChannel(channel);
  if (!keepsHours || !availability?.hours) return { closed: true, label: '' };

  // The slots of an exceptional day are only shown: it counts as closed throughout.
  if (isExceptionToday(availability.exceptions ?? [], now)) {
    return { closed: true, label: availability.exceptionallyClosedInformation };
  }
  const { open, index } = isOpen(availability.hours, now);
  const isSwitchedOff = !!openingHours && !(openingHours.isOpen && openingHours.active);
  if (!open || isSwitchedOff) return { closed: true, label: availability.closedInformation };

  const closesAt = getTodaysInfo(availability.hours, now)[index]?.to;
  return { closed: false, label: availability.openInformation ?? translate('contact:openUntil') + closesAt };
}
