/*
 * Answers the sports queries from the in-memory clubs and locations. Both list routes go through
 * `search`, which narrows by area, then by the query's filters, and returns one page of summaries.
 * The detail routes look a record up by id and join clubs to locations through the location ids
 * that a club holds.
 */
import type { SportClubDetails, SportDomainDetails, SportLocationDetails } from '@/features/sport/records';

import { requestedPage } from '../paging.ts';
import { type Call, Refusal, routes } from '../routing.ts';
import {
  branches,
  type Club,
  clubs,
  type Location,
  locations,
  locationTypes,
  targetAudiences,
} from '../world/sport.ts';
import { tenants } from '../world/tenants.ts';

const clubSummary = ({ details: { id, name, isGSport, availableSportBranches } }: Club) => ({
  id,
  name,
  isGSport,
  availableSportBranches,
});
const locationSummary = ({ details: { id, name, type, address } }: Location) => ({ id, name, type, address });

/** The town of the postal code; without one the tenant's towns, or the whole region. */
function inArea<Entry extends Club | Location>(entries: Entry[], { query, headers }: Call) {
  // An empty `postalCode` counts as absent. The tenant's codes become strings to compare with
  // those of the towns. An unknown tenant gives an empty list, which lets every entry through.
  const asked = query.get('postalCode');
  const codes = asked ? [asked] : (tenants[String(headers['x-tenant'])]?.postalCodes.map(String) ?? []);
  return entries.filter(
    ({ town }) => codes.length === 0 || town.postalCodes.some((code) => codes.includes(code)),
  );
}

function search<Entry extends Club | Location>(
  entries: Entry[],
  call: Call,
  choiceKey: string,
  summary: (entry: Entry) => object,
) {
  const { query } = call;
  // A filter that the query doesn't mention passes everything; one that it does mention must equal
  // one of the entry's ids.
  const allows = (key: string, ids: string[]) => !query.has(key) || ids.includes(query.get(key)!);
  const name = query.get('name')?.toLowerCase() ?? '';
  const found = inArea(entries, call).filter(
    ({ details, branchIds, choiceIds }) =>
      allows('sportBranchId', branchIds) &&
      allows(choiceKey, choiceIds) &&
      details.name.toLowerCase().includes(name),
  );
  return requestedPage(found.map(summary), query);
}

function withId<Entry extends Club | Location>(entries: Entry[], id: string) {
  const entry = entries.find(({ details }) => details.id === id);
  if (!entry) throw new Refusal(404, 'Not found');
  return entry;
}

/**
 * Filtering the clubs, rather than collecting them per place, lists a club once even when it uses
 * several of the places.
 */
const clubsAt = (places: Location[]) =>
  clubs
    .filter(({ locationIds }) => places.some(({ details }) => locationIds.includes(details.id)))
    .map(clubSummary);

export const sport = routes({
  'GET /sports/branches': (call) => {
    // Several clubs can offer the same branch, so `offered` may repeat ids. Filtering `branches`
    // still gives each branch once, in its own order.
    const offered = inArea(clubs, call).flatMap(({ branchIds }) => branchIds);
    return branches.filter(({ id }) => offered.includes(id));
  },
  'GET /sports/target-audiences': () => targetAudiences,
  'GET /sports/location-types': () => locationTypes,

  'GET /sports/clubs': (call) => search(clubs, call, 'targetAudienceId', clubSummary),
  'GET /sports/locations': (call) => search(locations, call, 'infrastructureTypeId', locationSummary),

  'GET /sports/clubs/{id}': ({ params }): SportClubDetails => {
    const { details, locationIds } = withId(clubs, params.id);
    // A location id without a record refuses the whole request, because `withId` throws here too.
    return { ...details, locations: locationIds.map((id) => locationSummary(withId(locations, id))) };
  },
  'GET /sports/locations/{id}': ({ params }): SportLocationDetails => {
    const location = withId(locations, params.id);
    return { ...location.details, clubs: clubsAt([location]) };
  },
  'GET /sports/domains/{id}': ({ params }): SportDomainDetails => {
    // A domain has no record of its own here: it exists as long as a location names it.
    const places = locations.filter(({ details }) => details.domain?.id === params.id);
    if (places.length === 0) throw new Refusal(404, 'Not found');
    return { clubs: clubsAt(places), locations: places.map(locationSummary) };
  },
});
