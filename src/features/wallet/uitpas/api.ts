import * as v from 'valibot';

import type { UitPasRecord } from '@/shared/records/wallet';
import { lenient, optionalText } from '@/shared/responseSchema';
import { apiSlice } from '@/store';

export const passSchema: v.GenericSchema<UitPasRecord> = v.object({
  // Not `listOf`: the response replaces the stored pass, which would lose the cards that were dropped.
  cards: v.array(
    v.object({
      number: optionalText,
      status: v.fallback(v.string(), ''),
      validUntil: optionalText,
      infoUrl: optionalText,
      region: optionalText,
    }),
  ),
  points: lenient(v.number()),
  cardHolder: optionalText,
  info: optionalText,
  lastUpdated: v.optional(v.unknown()),
});

const uitpasApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    // The screens read the copy in the store, so the response isn't kept.
    getUitpas: build.query<UitPasRecord, void>({
      query: () => '/uit-pas',
      responseSchema: passSchema,
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useGetUitpasQuery, useLazyGetUitpasQuery } = uitpasApi;
