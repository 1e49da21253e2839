import * as v from 'valibot';

import { uniqueById } from '@/shared/lists';
import { lenient, listOf, optionalText, textOrNumber } from '@/shared/responseSchema';
import { apiSlice, type RootState } from '@/store';

import { type Dossier, dossierList, newestFirst } from './dossiers';
import { selectOwner, storeDossiers } from './storedDossiers';

export const dossiersApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getDossiers: build.query<Dossier[], { lumexThemeCode?: string }>({
      query: ({ lumexThemeCode }) => ({ url: 'dossiers', params: { 'lumex-theme': lumexThemeCode } }),
      responseSchema: v.pipe(dossierList, v.transform(uniqueById<Dossier>)),
      async onQueryStarted({ lumexThemeCode }, { getState, queryFulfilled }) {
        const currentOwner = () => selectOwner(getState() as RootState);
        const owner = currentOwner();
        const dossiers = (await queryFulfilled.catch(() => undefined))?.data;
        // A response may arrive after its citizen has signed out.
        if (!owner || owner !== currentOwner()) return;
        if (dossiers?.length && !lumexThemeCode) storeDossiers(owner, newestFirst(dossiers));
      },
    }),
  }),
});

const serviceRequest = v.object({
  id: v.string(),
  title: v.string(),
  /** HTML. */
  description: optionalText,
  provider: optionalText,
  productId: optionalText,
  /** The municipalities that offer the request; none when it is offered everywhere. */
  nisCodes: lenient(listOf(textOrNumber)),
  links: lenient(
    v.object({
      embed: optionalText,
      fallback: optionalText,
      moreInfo: optionalText,
      ssoTokenRegistrationApi: optionalText,
    }),
  ),
  sso: lenient(v.object({ audience: optionalText })),
});

export type ServiceRequest = v.InferOutput<typeof serviceRequest>;

export const requestsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getRequestForms: build.query<ServiceRequest[], void>({
      query: () => '/service-requests',
      responseSchema: listOf(serviceRequest),
    }),
  }),
});

export const { useGetDossiersQuery } = dossiersApi;
export const { useGetRequestFormsQuery, useLazyGetRequestFormsQuery } = requestsApi;
