import * as v from 'valibot';

import config, { isKestria } from '@/config';
import { lenient, listOf, textOrNumber } from '@/shared/responseSchema';

import { apiSlice } from '../api';

const text = lenient(textOrNumber);
const textOrEmpty = v.fallback(textOrNumber, '');

const postalCodeEntry = v.looseObject({ postalCode: textOrNumber, city: v.string(), nisCode: text });

const addressEntry = v.looseObject({
  street: v.string(),
  number: textOrNumber,
  /** The box number. */
  index: textOrEmpty,
  postalCode: textOrNumber,
  municipality: textOrEmpty,
  /** The municipality's NIS code. */
  municipalityId: textOrEmpty,
  streetId: textOrEmpty,
});

const place = { street: text, number: text, postalCode: text, city: text };

const locationEntry = v.looseObject({
  ...place,
  id: v.union([v.string(), v.number()]),
  coordinates: v.looseObject({ lat: v.number(), lng: v.number() }),
});

const geocodedAddress = v.pipe(
  v.looseObject({ ...place, box: text, zipcode: text }),
  v.check(({ street, city }) => Boolean(street || city)),
);

export type PostalCodeEntry = v.InferOutput<typeof postalCodeEntry>;
/** Can be stored whole as the citizen's address. */
export type AddressEntry = v.InferOutput<typeof addressEntry>;
export type LocationEntry = v.InferOutput<typeof locationEntry>;
export type GeocodedAddress = v.InferOutput<typeof geocodedAddress>;

type AddressQuery = { street?: string; postalCode?: string; number?: string; index?: string };

/** A municipality's edition searches its own streets only. */
const nisCodes = () => (isKestria() ? undefined : config.nisCodes);

/** Seconds. Every keystroke and map point is a cache entry that nobody returns to. */
const keepUnusedDataFor = 60;

export const addressApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getPostalCodes: build.query({
      query: ({ search, onlyTenant }: { search: string; onlyTenant?: boolean }) => ({
        url: '/address/postal-codes',
        params: { search, onlyTenant },
      }),
      responseSchema: listOf(postalCodeEntry),
      keepUnusedDataFor,
    }),
    getStreets: build.query({
      query: ({ search, postalCode }: { search: string; postalCode?: string }) => ({
        url: '/address/streets',
        params: { search, postalCode, nisCodes: nisCodes() },
      }),
      responseSchema: listOf(v.string()),
      keepUnusedDataFor,
    }),
    getAddresses: build.query({
      query: ({ street, postalCode, number, index }: AddressQuery) => ({
        url: '/address/addresses',
        params: { street, postalCode, nisCodes: nisCodes(), number, index },
      }),
      responseSchema: listOf(addressEntry),
      keepUnusedDataFor,
    }),
    getAddress: build.query({
      query: ({ street, number, postalCode, index }: AddressQuery) => ({
        url: '/address',
        params: { street, number, postalCode, index, nisCodes: nisCodes() },
      }),
      responseSchema: addressEntry,
      keepUnusedDataFor,
    }),
    searchLocation: build.query({
      query: ({ postalCodes, query }: { postalCodes?: string[]; query: string }) => ({
        url: '/address/location',
        params: { postalCodes, query },
      }),
      responseSchema: listOf(locationEntry),
      keepUnusedDataFor,
    }),
    // No screen reads the next two responses, so they have no schema.
    getMunicipalities: build.query<unknown, { search: string; limit?: number }>({
      query: ({ search, limit }) => ({ url: '/address/municipalities', params: { search, limit } }),
      keepUnusedDataFor,
    }),
    geocode: build.query<unknown, { address: string }>({
      query: ({ address }) => ({ url: '/address/geocode', params: { address } }),
      keepUnusedDataFor,
    }),
    ReverseGeocode: build.query({
      query: (params: { lat: number; lng: number }) => ({ url: '/address/reverse-geocode', params }),
      responseSchema: geocodedAddress,
      keepUnusedDataFor,
    }),
  }),
});

export const {
  useGetPostalCodesQuery,
  useLazyGetPostalCodesQuery,
  useGetStreetsQuery,
  useLazyGetStreetsQuery,
  useGetAddressesQuery,
  useLazyGetAddressesQuery,
  useGetAddressQuery,
  useLazyGetAddressQuery,
  useSearchLocationQuery,
  useGetMunicipalitiesQuery,
  useLazyGetMunicipalitiesQuery,
  useLazyGeocodeQuery,
  useReverseGeocodeQuery,
  useLazyReverseGeocodeQuery,
} = addressApi;
