/*
 * Checks which events can be booked and which texts count as HTML.
 */
import type { EventItem } from '@/shared/records/events';

import { bookingOf, holdsHtml } from './detail';

// A url needs a label to count, while a phone number or an email address is enough by itself.
test.each<[string, EventItem['bookingInfo'], boolean]>([
  ['Available', { phone: '09 555 01 23' }, true],
  ['Available', { email: 'a@example.org' }, true],
  ['Available', { url: 'https://example.org', urlLabel: { nl: 'Tickets' } }, true],
  ['Available', { url: 'https://example.org' }, false],
  ['Available', undefined, false],
  ['Unavailable', { phone: '09 555 01 23' }, false],
])('%s with %j can be booked: %s', (type, bookingInfo, isBookable) => {
  expect(!!bookingOf({ name: {}, bookingAvailability: { type }, bookingInfo })).toBe(isBookable);
});

// In the last two rows, a space after the "<" and an "@" after the name keep plain text from
// passing as a tag.
test.each([
  ['Welkom<br/>allemaal', true],
  ['<a href="https://example.org">Info</a>', true],
  ['Koffie &amp; taart', true],
  ['Kinderen < 12 jaar & groepen > 10 personen', false],
  ['Mail naar <info@example.org>', false],
])('"%s" is HTML: %s', (text, isHtml) => {
  expect(holdsHtml(text)).toBe(isHtml);
});
