import * as v from 'valibot';

import { lenient, listOf, optionalText } from '@/shared/responseSchema';

import { apiSlice } from '../api';

const url = v.pipe(v.string(), v.nonEmpty());

const webviewItem = v.looseObject({
  label: v.string(),
  url,
  icon: optionalText,
  /** Present for an embedded service. */
  sdk: lenient(v.looseObject({ ssoName: optionalText })),
});

const webviewList = v.looseObject({
  items: listOf(webviewItem),
  /** For items whose icon is not in the icon font. */
  fallbackIcon: optionalText,
  /** The sources that the backend could not read. */
  itemsWithErrors: lenient(listOf(v.looseObject({ label: v.string() }))),
});

const dossierWebview = v.looseObject({ url });

export type WebviewItem = v.InferOutput<typeof webviewItem>;
export type WebviewList = v.InferOutput<typeof webviewList>;
export type DossierWebview = v.InferOutput<typeof dossierWebview>;

export const webviewsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** The pages with the citizen's own data for one theme. */
    getWebviews: build.query({
      query: ({ lumexThemeCode }: { lumexThemeCode: string }) => ({
        url: '/webviews',
        params: { 'lumex-theme': lumexThemeCode },
      }),
      responseSchema: webviewList,
    }),
    getDossierWebview: build.query({
      query: ({ dossierId }: { dossierId: string }) => `/webviews/dossiers/${encodeURIComponent(dossierId)}`,
      responseSchema: dossierWebview,
    }),
  }),
});

export const { useGetWebviewsQuery, useGetDossierWebviewQuery, useLazyGetDossierWebviewQuery } = webviewsApi;
