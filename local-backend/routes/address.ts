/*
 * Answers address lookups from the in-memory world: postal codes, streets, house numbers,
 * free-text locations and the nearest house to a point. Text is compared without accents or
 * capitals. The structured lookups narrow the addresses by area, then street, then number and box,
 * while the free-text ones split the input into words and group the hits. Lookups of a single
 * address share one 404.
 */
import type {
  AddressEntry,
  GeocodedAddress,
  LocationEntry,
  PostalCodeEntry,
} from '@/store/endpoints/address';

import { Refusal, routes } from '../routing.ts';
import {
  type Address,
  addresses,
  distance,
  municipalities,
  nearestAddress,
  streets,
} from '../world/addresses.ts';
import { tenants } from '../world/tenants.ts';

const maxResults = 20;
/** Metres from the nearest house beyond which a point has no address. */
const reach = 2000;

/**
 * NFD splits an accented letter into the letter and its mark, and the marks are then removed: "
 * Één " becomes "een".
 */
const plain = (text: string | null) =>
  (text ?? '').normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();
/**
 * Hyphens and brackets separate words too, so "Sint-Jan (9000)" gives "sint", "jan" and "9000".
 */
const wordsOf = (text: string | null) =>
  plain(text)
    .split(/[\s,()-]+/)
    .filter(Boolean);
/**
 * Each word may occur anywhere in the text, in any order and as part of a longer word. An empty
 * search has no words and so matches everything.
 */
const matches = (text: string, search: string | null) =>
  wordsOf(search).every((word) => plain(text).includes(word));

/** A missing or empty comma-separated filter lets everything through. */
const isIn = (filter: string | null, value: string) => !filter || filter.split(',').includes(value);

/**
 * Both filters must pass, and each may hold several values separated by commas.
 */
const inArea = (query: URLSearchParams) =>
  addresses.filter(
    ({ postalCode, street }) =>
      isIn(query.get('postalCode'), postalCode) && isIn(query.get('nisCodes'), street.municipality.nisCode),
  );

/**
 * The empty box comes first, so a house with boxes A and B gives three entries, starting with the
 * house itself. `GET /address` takes the first entry with the exact number and depends on that
 * order when no box is given.
 */
const entriesOf = ({ street, number, boxes, postalCode }: Address): AddressEntry[] =>
  ['', ...boxes].map((index) => ({
    street: street.name,
    number,
    index,
    postalCode,
    municipality: street.municipality.name,
    municipalityId: street.municipality.nisCode,
    streetId: street.id,
  }));

/** The street's addresses whose number and box start with what was typed. */
const findAddresses = (query: URLSearchParams) =>
  inArea(query)
    .filter(({ street }) => plain(street.name) === plain(query.get('street')))
    .flatMap(entriesOf)
    .filter((entry) =>
      (['number', 'index'] as const).every((key) => plain(entry[key]).startsWith(plain(query.get(key)))),
    );

const describe = ({ street, number, postalCode }: Address) => ({
  street: street.name,
  number,
  postalCode,
  city: street.municipality.name,
});

/** Houses when the text has a house number, else each matching street once per postal code. */
function findLocations(text: string | null, postalCodes: string | null): LocationEntry[] {
  const words = wordsOf(text);
  // Without this, blank text would match every address.
  if (!words.length) return [];
  // A house number has at most three digits here, so that a four-digit postal code stays among the
  // words to match. "Kerkstraat 12 9000" gives number "12" and rest "kerkstraat 9000"; houses 12
  // and 120 then both qualify.
  const number = words.find((word) => /^\d{1,3}$/.test(word));
  const rest = words.filter((word) => word !== number).join(' ');
  const found = addresses.filter(
    ({ street, postalCode, ...house }) =>
      isIn(postalCodes, postalCode) &&
      house.number.startsWith(number ?? '') &&
      matches(`${street.name} ${postalCode} ${street.municipality.name}`, rest),
  );

  const groups = new Map<string, Address[]>();
  for (const address of found) {
    // With a number each house forms its own group; without one, all houses of a street in a
    // postal code fall together.
    const id = [address.street.id, address.postalCode, ...(number ? [address.number] : [])].join('-');
    groups.set(id, [...(groups.get(id) ?? []), address]);
  }
  return [...groups].slice(0, maxResults).map(([id, group]) => {
    // The middle house stands for its group: index 2 of five. `number` comes after the spread to
    // overwrite that house's number with undefined when the search was for a street.
    const middle = group[Math.floor(group.length / 2)]!;
    return { ...describe(middle), id, number: number && middle.number, coordinates: middle.point };
  });
}

function orNotFound<Value>(value: Value | undefined) {
  if (!value) throw new Refusal(404, 'No such address');
  return value;
}

export const address = routes({
  'GET /address/postal-codes': ({ query, headers }): PostalCodeEntry[] => {
    // Only the literal "true" limits the list to the tenant. An unknown tenant gives no filter, so
    // all postal codes pass.
    const tenant = query.get('onlyTenant') === 'true' ? tenants[String(headers['x-tenant'])] : undefined;
    return municipalities
      .flatMap(({ name, nisCode, postalCodes }) =>
        postalCodes.map((postalCode) => ({ postalCode, city: name, nisCode })),
      )
      .filter(({ postalCode }) => isIn(tenant?.postalCodes.join() ?? null, postalCode))
      .filter(({ postalCode, city }) => matches(`${postalCode} ${city}`, query.get('search')));
  },

  'GET /address/streets': ({ query }): string[] =>
    [...new Set(inArea(query).map(({ street }) => street.name))]
      .filter((name) => matches(name, query.get('search')))
      .sort(),

  'GET /address/addresses': ({ query }): AddressEntry[] => findAddresses(query).slice(0, maxResults),

  'GET /address': ({ query }): AddressEntry =>
    orNotFound(findAddresses(query).find(({ number }) => number === query.get('number'))),

  'GET /address/location': ({ query }) => findLocations(query.get('query'), query.get('postalCodes')),

  'GET /address/municipalities': ({ query }) =>
    municipalities
      .filter(({ name }) => matches(name, query.get('search')))
      .slice(0, Number(query.get('limit')) || maxResults),

  'GET /address/geocode': ({ query }) => orNotFound(findLocations(query.get('address'), null)[0]).coordinates,

  'GET /address/reverse-geocode': ({ query }): GeocodedAddress => {
    const point = { lat: Number(query.get('lat')), lng: Number(query.get('lng')) };
    const nearest = nearestAddress(point);
    // A nearest house beyond `reach` is turned into undefined, which makes it the same 404 as an
    // address that does not exist.
    return describe(orNotFound(distance(point, nearest.point) <= reach ? nearest : undefined));
  },

  // What the browser's map draws in place of map tiles.
  'GET /local/streets': () =>
    streets.map(({ id, name, path, isRegionalRoad }) => ({ id, name, path, isRegionalRoad })),
});
