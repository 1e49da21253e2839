/*
 * Simulates an appointment planner: which subjects can be combined, which counters serve them,
 * when those are free, and the booking itself. The chosen subjects decide everything else, since
 * they fix the eligible counters, the required fields and the total duration. Free times are
 * computed from opening hours on each call, less the bookings held in memory. `book` repeats the
 * checks behind the free times, so a start time must still be valid when it is sent.
 */
import type { ProductInformation } from '@/features/appointments/api';
import type { AppointmentUpdateStatus } from '@/shared/enums';
import type { AppointmentLocation, AppointmentProduct } from '@/shared/records/appointments';

import { day, dayAt, now } from '../clock.ts';
import { type Call, Refusal, routes } from '../routing.ts';
import { remembered } from '../state.ts';
import { type Counter, counters, type Subject, subjects } from '../world/appointments.ts';

const MINUTE = 60_000;
const SLOT_INTERVAL = 15 * MINUTE;
const BOOKABLE_DAYS = 90;

/**
 * Times are in milliseconds since the epoch, and `end` is exclusive.
 */
const bookings = remembered((): { counter: Counter; start: number; end: number }[] => []);

/**
 * The typed message limits refusals to the status codes the app knows.
 */
const refusal = (message: AppointmentUpdateStatus, status = 400) => new Refusal(status, message);

/** One subject per id, so one per person. */
const subjectsOf = (ids: unknown[]) =>
  ids.map((id) => {
    const subject = subjects.find((candidate) => candidate.id === id);
    if (!subject) throw refusal('ERROR_INVALID_PRODUCT_ID');
    return subject;
  });

/**
 * The pattern skips empty parts, so "a,,b" gives two ids. A missing or empty parameter gives none.
 */
const askedSubjects = ({ query }: Call) => subjectsOf(query.get('productIds')?.match(/[^,]+/g) ?? []);

/**
 * A counter has to serve every chosen subject. With nothing chosen all counters qualify, which is
 * why `book` refuses an empty choice itself.
 */
const countersFor = (chosen: Subject[]) =>
  counters.filter(({ id }) => chosen.every(({ counterIds }) => counterIds.includes(id)));

const findCounter = (chosen: Subject[], id: unknown) =>
  countersFor(chosen).find((counter) => counter.id === id);

const requiredFields = (chosen: Subject[]) => [
  ...new Set(chosen.flatMap((subject) => subject.requiredFields)),
];

/**
 * Appointments run one after another: subjects of 20 and 10 minutes take 1,800,000 ms.
 */
const durationOf = (chosen: Subject[]) => chosen.reduce((total, { minutes }) => total + minutes * MINUTE, 0);

/** The start times on a day (counted from today) at which the whole appointment fits the opening hours. */
function startsOn(daysFromToday: number, counter: Counter, duration: number) {
  // `getUTCDay` counts from 0 for Sunday. A weekday without hours has no periods and so no start
  // times.
  const periods = counter.hours[new Date(day(daysFromToday)).getUTCDay()] ?? [];
  return periods.flatMap(([from, till]) => {
    const opens = Date.parse(dayAt(daysFromToday, from));
    // The slack is how far the start can move before the end passes closing time. From 9:00 to
    // 12:00 with 40 minutes it is 140 minutes, so floor(140 / 15) + 1 = 10 starts, the last at
    // 11:15. An appointment longer than the period makes the length zero or negative, and
    // `Array.from` then gives an empty list.
    const slack = Date.parse(dayAt(daysFromToday, till)) - opens - duration;
    return Array.from(
      { length: Math.floor(slack / SLOT_INTERVAL) + 1 },
      (_, at) => opens + at * SLOT_INTERVAL,
    );
  });
}

/**
 * The comparisons are strict, so an appointment may start at the very moment another ends.
 */
const isTaken = (counter: Counter, start: number, duration: number) =>
  bookings().some(
    (other) => other.counter === counter && start < other.end && other.start < start + duration,
  );

/**
 * Offsets run from 0, today, to 89.
 */
const bookableDays = () =>
  Array.from({ length: BOOKABLE_DAYS }, (_, offset) => ({ offset, date: day(offset) }));

/** The bookable days in the date range, each with its free start times. */
function freeDays(call: Call, first: string | null, last: string | null) {
  const chosen = askedSubjects(call);
  const counter = findCounter(chosen, call.query.get('locationId'));
  // An unsuitable counter or a missing date gives an empty list here, where `book` refuses.
  if (!counter || !first || !last) return [];
  const duration = durationOf(chosen);
  // A start at this very moment no longer counts as free, in line with the check in `book`.
  const isFree = (start: number) => start > now().getTime() && !isTaken(counter, start, duration);
  return bookableDays()
    .filter(({ date }) => first <= date && date <= last)
    .map(({ offset, date }) => ({ date, starts: startsOn(offset, counter, duration).filter(isFree) }))
    .filter(({ starts }) => starts.length > 0);
}

function book({ body }: Call) {
  // `flat` accepts a single id as well as a list. A missing value becomes one undefined id, which
  // `subjectsOf` refuses.
  const chosen = subjectsOf([body.productIds].flat());
  if (chosen.length === 0) throw refusal('ERROR_INVALID_PRODUCT_ID');
  const counter = findCounter(chosen, body.locationId);
  if (!counter) throw refusal('ERROR_LOCATION_NOT_FOUND');
  if (!body.lastName) throw refusal('ERROR_CLIENT_NAME_MISSING');
  // A street name stands in for the one-line address.
  const given: Call['body'] = { ...body, address: body.address || body.streetName };
  // An empty string counts as missing, as does any other falsy value.
  if (requiredFields(chosen).some((field) => !given[field])) throw refusal('ERROR_REQUIRED_FIELDS_MISSING');

  const start = Date.parse(String(body.startTime));
  const duration = durationOf(chosen);
  if (start <= now().getTime()) throw refusal('ERROR_START_TIME_IS_IN_PAST');
  // The start must equal one of the offered starts for this duration. A time that cannot be parsed
  // is NaN, which passes the check on the past and is refused here.
  if (!bookableDays().some(({ offset }) => startsOn(offset, counter, duration).includes(start))) {
    throw refusal('ERROR_PLANNER_OBJECT_UNAVAILABLE');
  }
  if (isTaken(counter, start, duration)) throw refusal('ERROR_PLANNER_OBJECT_OVERLAPS', 409);
  // Nothing is awaited between the overlap check and this line, so two requests cannot both take
  // the same time.
  bookings().push({ counter, start, end: start + duration });
  return { message: 'SUCCESS' };
}

const toProduct = ({ id, name, limit }: Subject): AppointmentProduct => ({
  productId: id,
  productDesc: name,
  productMaxCountForEvent: limit,
});

function toInformation({ name, minutes, bring }: Subject): ProductInformation {
  const html = `<ul>${bring.map((item) => `<li>${item}</li>`).join('')}</ul>`;
  // The list travels as base64-encoded HTML. With nothing to bring there is no entry at all,
  // rather than an empty list.
  const requisites = bring.length > 0 ? [Buffer.from(html).toString('base64')] : [];
  return { description: name, appDuration: minutes, requisites };
}

const toLocation = ({ id, name, address, postalCode }: Counter): AppointmentLocation => ({
  locationID: id,
  locationDesc: name,
  address,
  postalCode,
  city: 'Korvaal',
});

export const appointments = routes({
  'GET /appointment/products': () => subjects.map(toProduct),
  'GET /appointment/products/info': ({ query }) => toInformation(subjectsOf([query.get('productId')])[0]!),
  'GET /appointment/products/additional': (call) => {
    // A subject without a group is never offered. The result includes the chosen subjects
    // themselves, so one can be picked for a second person.
    const chosen = askedSubjects(call);
    return subjects
      .filter(({ group }) => group && chosen.every((other) => other.group === group))
      .map(toProduct);
  },
  'GET /appointment/required-fields': (call) => requiredFields(askedSubjects(call)),
  'GET /appointment/locations': (call) => countersFor(askedSubjects(call)).map(toLocation),
  'GET /appointment/availabilities': (call) =>
    freeDays(call, call.query.get('startDate'), call.query.get('endDate')).map(({ date }) => date),
  'GET /appointment/availabilities/timeslots': (call) =>
    freeDays(call, call.query.get('date'), call.query.get('date')).flatMap(({ starts }) =>
      starts.map((start) => new Date(start).toISOString()),
    ),
  'POST /appointment/book': book,
});
