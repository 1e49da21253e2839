import * as v from 'valibot';

import { lenient, listOf, optionalText } from '../responseSchema';

const languageMap = v.object({ nl: optionalText });
const address = v.object({
  streetAddress: optionalText,
  postalCode: optionalText,
  addressLocality: optionalText,
});

export const eventItem = v.object({
  name: languageMap,
  image: optionalText,
  hiddenLabels: lenient(listOf(v.string())),
  /** "6-12"; either side may be empty. */
  typicalAgeRange: optionalText,
  types: lenient(listOf(v.string())),
  startDate: optionalText,
  endDate: optionalText,
  /** "single", "multiple", "periodic" or "permanent". */
  calendarType: optionalText,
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
      v.object({
        name: lenient(languageMap),
        price: v.union([v.number(), v.string()]),
        priceCurrency: optionalText,
      }),
    ),
  ),
  /** HTML or plain text. */
  description: lenient(languageMap),
  organizer: lenient(v.object({ name: lenient(v.union([v.string(), languageMap])), url: optionalText })),
  /** The event's web pages. */
  sameAs: lenient(listOf(v.string())),
  bookingAvailability: lenient(v.object({ type: optionalText })),
  bookingInfo: lenient(
    v.object({ phone: optionalText, email: optionalText, url: optionalText, urlLabel: lenient(languageMap) }),
  ),
});

/** An event of UiTdatabank. It has no id: screens pass on the whole record. */
export type EventItem = v.InferOutput<typeof eventItem>;
