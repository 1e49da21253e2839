import * as v from 'valibot';

import { uniqueById } from '@/shared/lists';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';
import { apiSlice } from '@/store';

const id = v.union([v.string(), v.number()]);

const certificate = v.object({
  id,
  name: v.string(),
  productId: optionalText,
  /** The type of attest. */
  parentName: optionalText,
  lumexTheme: lenient(v.object({ code: v.string() })),
  category: lenient(v.object({ name: v.string() })),
  webviewDetailUrl: optionalText,
});

const admission = v.object({
  id,
  title: v.string(),
  lumexThemeCode: optionalText,
  status: lenient(v.object({ startDate: optionalText, endDate: optionalText, renewalDate: optionalText })),
  webviewDetailUrl: optionalText,
});

export type Certificate = v.InferOutput<typeof certificate>;
export type Admission = v.InferOutput<typeof admission>;
export type AdmissionStatus = NonNullable<Admission['status']>;

type ByTheme = { lumexThemeCode?: string };

export const certificateApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCertificates: build.query<Certificate[], ByTheme>({
      query: ({ lumexThemeCode }) => ({ url: '/certificates', params: { 'lumex-theme': lumexThemeCode } }),
      responseSchema: v.pipe(listOf(certificate), v.transform(uniqueById<Certificate>)),
      extraOptions: { isStored: false },
    }),
    getAdmissions: build.query<Admission[], ByTheme>({
      query: ({ lumexThemeCode }) => ({
        url: '/fyler/admissions',
        params: { 'lumex-theme': lumexThemeCode },
      }),
      responseSchema: v.pipe(listOf(admission), v.transform(uniqueById<Admission>)),
    }),
  }),
});

export const { useGetCertificatesQuery, useLazyGetCertificatesQuery, useGetAdmissionsQuery } = certificateApi;
