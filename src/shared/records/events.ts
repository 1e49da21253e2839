import * as v from 'valibot';

import { lenient, listOf } from '../responseSchema';

const text = lenient(v.string());
const languageMap = v.object({ nl: text });
const address = v.object({ streetAddress: text, postalCode: text, addressLocality: text });

export const eventItem = v.object({
  name: languageMap,
  image: text,
  hiddenLabels: lenient(listOf(v.string())),
  /** "6-12"; either side may be empty. */
  typicalAgeRange: text,
  types: lenient(listOf(v.string())),
  startDate: text,
  endDate: text,
  /** "single", "multiple", "periodic" or "permanent". */
  calendarType: text,
  /** The occurrences of a "multiple" event. */
  subEvent: lenient(listOf(v.object({ startDate: v.string(), endDate: v.string() }))),
  /** `dayOfWeek` holds English weekday names. */
  openingHours: lenient(
    listOf(v.object({ dayOfWeek: listOf(v.string()), opens: v.string(), closes: v.string() })),
  ),
  location: lenient(
    v.object({ name: lenient(languageMap), address: lenient(v.object({ nl: lenient(address) })) }),
  ),
  priceInfo: lenient(
    listOf(
      v.object({ name: lenient(languageMap), price: v.union([v.number(), v.string()]), priceCurrency: text }),
    ),
  ),
  /** HTML or plain text. */
  description: lenient(languageMap),
  organizer: lenient(v.object({ name: lenient(v.union([v.string(), languageMap])), url: text })),
  /** The event's web pages. */
  sameAs: lenient(listOf(v.string())),
  bookingAvailability: lenient(v.object({ type: text })),
  bookingInfo: lenient(v.object({ phone: text, email: text, url: text, urlLabel: lenient(languageMap) })),
});

/** An event of UiTdatabank. It has no id: screens pass on the whole record. */
export type EventItem = v.InferOutput<typeof eventItem>;
