import * as v from 'valibot';

import type { UitPasRecord } from '@/shared/records/wallet';
import { lenient, listOf } from '@/shared/responseSchema';
import { apiSlice } from '@/store';

const text = lenient(v.string());

const pass: v.GenericSchema<UitPasRecord> = v.object({
  cards: listOf(
    v.object({
      number: text,
      status: v.fallback(v.string(), ''),
      validUntil: text,
      infoUrl: text,
      region: text,
    }),
  ),
  points: lenient(v.number()),
  cardHolder: text,
  info: text,
  lastUpdated: v.optional(v.unknown()),
});

const uitpasApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    // The screens read the copy in the store, so the response isn't kept.
    getUitpas: build.query<UitPasRecord, void>({
      query: () => '/uit-pas',
      responseSchema: pass,
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useLazyGetUitpasQuery } = uitpasApi;
