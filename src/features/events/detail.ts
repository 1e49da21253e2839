/*
 * Reads event data for display: whether a text holds HTML, the parts of an address and the booking
 * options.
 */
import type { LocationParts } from '@/shared/formatLocation';
import type { EventItem } from '@/shared/records/events';

/**
 * A tag needs a letter right after "<" or "</", and an entity needs its semicolon, so a loose "<"
 * or "&" doesn't count.
 */
export const holdsHtml = (text: string) => /<\/?[a-z][a-z\d]*(\s[^<>]*)?\/?>|&(#\d+|[a-z]+);/i.test(text);

export function addressOf(location: EventItem['location']): LocationParts {
  const address = location?.address?.nl;
  return { address: address?.streetAddress, postalCode: address?.postalCode, city: address?.addressLocality };
}

/** The booking options; undefined when the event can't be booked. */
export function bookingOf({ bookingAvailability, bookingInfo }: EventItem) {
  const hasChannel = bookingInfo?.phone || bookingInfo?.email || (bookingInfo?.url && bookingInfo.urlLabel);
  return bookingAvailability?.type === 'Available' && hasChannel ? bookingInfo : undefined;
}
