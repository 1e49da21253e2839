import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import * as v from 'valibot';

import type { IconFraction, WasteFraction } from '@/shared/records/recycling';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';
import { apiSlice, type RootState } from '@/store';

export type Fraction = WasteFraction | IconFraction;

export type RecyclingCollection = {
  id?: string;
  /** Its day in the phone's time zone is the collection day. */
  timestamp: string;
  fraction: Fraction;
  /** Deviates from the usual schedule. */
  exceptional: boolean;
  remark?: string;
};

type CollectionsRequest = Record<
  'municipalityId' | 'streetId' | 'postalCode' | 'houseNumber' | 'fromDate' | 'untilDate',
  string
>;

const collection = v.object({
  id: optionalText,
  timestamp: v.pipe(
    v.string(),
    v.check((timestamp) => isValid(parseISO(timestamp))),
  ),
  fraction: v.object({
    name: v.string(),
    logo: v.fallback(v.string(), ''),
    // Its presence makes a fraction a waste fraction, whatever its value.
    color: v.optional(v.fallback(v.string(), '')),
    onRequest: lenient(v.boolean()),
    description: optionalText,
    additionalInformationLink: optionalText,
    requestPhone: optionalText,
    requestUrl: optionalText,
  }),
  exceptional: v.fallback(v.boolean(), false),
  remark: optionalText,
});

const recyclingApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCollections: build.query<RecyclingCollection[], CollectionsRequest>({
      query: ({ municipalityId, streetId, postalCode, houseNumber, fromDate, untilDate }) => ({
        url: '/recycling/collections',
        params: { municipalityId, streetId, postalCode, houseNumber, fromDate, untilDate },
      }),
      responseSchema: listOf(collection),
    }),
  }),
});

export const { useGetCollectionsQuery, useLazyGetCollectionsQuery } = recyclingApi;

/** The cached responses to matching requests, in the order in which those were first sent. */
export const selectResponses = (state: RootState, matches: (request: CollectionsRequest) => boolean) =>
  recyclingApi.util
    .selectCachedArgsForQuery(state, 'getCollections')
    .filter(matches)
    .map((request) => recyclingApi.endpoints.getCollections.select(request)(state).data);

const noWasteData = v.object({
  data: v.object({ message: v.literal('This feature is not available for this tenant') }),
});

export const isUnavailableError = (error: unknown) => v.is(noWasteData, error);
