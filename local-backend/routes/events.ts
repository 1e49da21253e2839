/*
 * Serves cultural events and the terms they can be filtered by. Each request builds the list anew
 * from the agenda and the settings, drops the events that fail one of the query's filters, and
 * only then hands the rest to requestedPage, so that paging works on the matches and not on the
 * whole agenda.
 */
import type { EventItem } from '@/shared/records/events';

import { requestedPage, withSize } from '../paging.ts';
import { routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { agenda, terms } from '../world/events.ts';

declare module '../settings.ts' {
  interface Settings {
    hasEvents: boolean;
    /** The number of events, such as 1000. Without it, the samples. */
    eventsSize?: number;
  }
}
addSettings({ hasEvents: true, eventsSize: undefined });

/** Postal codes that differ by no more than this lie near each other. */
const nearby = 10;
const ageGroups: Record<string, [number, number]> = { vlieg: [0, 12], uitx: [16, 26] };

/**
 * The event's whole range must lie within the group's, bounds included: "6-12" fits vlieg, "6-14"
 * does not. An open end counts as 0 or 100, so an event without a range fits neither group. A
 * group without bounds matches nothing.
 */
function isForAgeGroup({ typicalAgeRange = '-' }: EventItem, group: string) {
  const [min, max] = typicalAgeRange.split('-');
  const bounds = ageGroups[group];
  return !!bounds && Number(min || 0) >= bounds[0] && Number(max || 100) <= bounds[1];
}

/** An event without dates takes place on any day. */
const takesPlace = (event: EventItem, from: string, to: string) =>
  from <= to &&
  (event.subEvent ?? [event]).some(
    ({ startDate = from, endDate = to }) => startDate.slice(0, 10) <= to && endDate.slice(0, 10) >= from,
  );

function matches(event: EventItem, query: URLSearchParams) {
  // An id that no term has becomes undefined but keeps its place, so asking for just an unknown
  // term yields no events rather than all of them.
  const types = query.getAll('termIds[]').map((id) => terms.find((term) => term.id === id)?.label);
  const audience = query.getAll('audience[]');
  const postalCode = query.get('postalCode');
  const text = `${event.name.nl} ${event.types} ${event.description?.nl}`.toLowerCase();
  // An event without a postal code gives NaN here, which fails the comparison, so it drops out
  // once a postal code is asked for.
  return (
    (!postalCode ||
      Math.abs(Number(postalCode) - Number(event.location?.address?.nl?.postalCode)) <= nearby) &&
    (!types.length || event.types?.some((type) => types.includes(type))) &&
    (!audience.length || audience.some((group) => isForAgeGroup(event, group))) &&
    (query.get('uitpas') !== 'true' || !!event.hiddenLabels) &&
    (query.get('free') !== 'true' || event.priceInfo?.every(({ price }) => price === 0)) &&
    takesPlace(event, query.get('dateFrom') ?? '0000', query.get('dateTo') ?? '9999') &&
    text.includes((query.get('query') ?? '').trim().toLowerCase())
  );
}

const copy = (event: EventItem, row: number) => ({ ...event, name: { nl: `${event.name.nl} (${row})` } });
const allEvents = () => (settings.hasEvents ? withSize(agenda(), settings.eventsSize, copy) : []);

export const events = routes({
  'GET /uitdatabank/terms': () => terms,
  'GET /uitdatabank/events': ({ query }) =>
    requestedPage(
      allEvents().filter((event) => matches(event, query)),
      query,
    ),
});
