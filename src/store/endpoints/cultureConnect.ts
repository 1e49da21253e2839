import * as v from 'valibot';

import type { LibraryAccountState } from '@/shared/enums';
import { listOf, optionalText } from '@/shared/responseSchema';

import { apiSlice } from '../api';
import { showAtOnce } from '../optimistic';

/** Whether the citizen's account is linked to the library network. */
const connection = v.looseObject({ hasConnection: v.boolean() });

const textOrEmpty = v.fallback(v.string(), '');
const flag = v.fallback(v.boolean(), false);

const account = v.looseObject({
  id: v.number(),
  firstName: textOrEmpty,
  lastName: textOrEmpty,
  barcode: textOrEmpty,
  /** A status that this version doesn't know gives no notice. */
  status: textOrEmpty as v.GenericSchema<LibraryAccountState>,
  blockedReason: optionalText,
  /** The day before which the citizen must visit the library. */
  pendingValidationDate: optionalText,
  expirationDate: textOrEmpty,
  library: v.looseObject({ name: v.string(), website: textOrEmpty, readingTips: flag, movieStreaming: flag }),
});

/** A count (for fines, the amount in euros) and the URL of the library's page about it. */
const activity = v.looseObject({ amount: v.number(), url: textOrEmpty });
const activities = v.looseObject({ loans: activity, holds: activity, fines: activity });

const page = v.looseObject({ url: v.string() });

export type LibraryConnection = v.InferOutput<typeof connection>;
export type LibraryAccount = v.InferOutput<typeof account>;
export type LibraryActivities = v.InferOutput<typeof activities>;

type RedirectQuery = { redirectUrl: string };
type OauthResult = { oauthSecret: string; oauthToken: string; oauthVerifier: string };

/** The citizen's accounts at the library network. */
export const cultureConnectApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    hasConnection: build.query<LibraryConnection, void>({
      query: () => '/culture-connect/has-connection',
      responseSchema: connection,
      extraOptions: { subject: 'library' },
    }),
    loginUrl: build.mutation<{ url: string }, RedirectQuery>({
      query: (body) => ({ url: '/culture-connect/login-url', method: 'POST', body }),
      responseSchema: page,
    }),
    redirectUrl: build.mutation<{ url: string }, RedirectQuery>({
      query: (body) => ({ url: '/culture-connect/redirect', method: 'POST', body }),
      responseSchema: page,
    }),
    exchangeToken: build.mutation<unknown, OauthResult>({
      query: (body) => ({ url: '/culture-connect/exchange', method: 'POST', body, responseHandler: 'text' }),
      // Gives the backend time to finish the link before anything reads it.
      transformResponse: () => new Promise((resolve) => setTimeout(resolve, 1000)),
      // Nothing shows yet, but a lookup that was sent before the link must not hide it.
      onQueryStarted: (_, { queryFulfilled }) => showAtOnce('library', queryFulfilled, () => []),
      invalidatesTags: ['LibraryAccounts', 'LibraryActivities'],
    }),
    deleteToken: build.mutation<unknown, void>({
      query: () => ({ url: '/culture-connect/token', method: 'DELETE', responseHandler: 'text' }),
      onQueryStarted(_, { dispatch, queryFulfilled }) {
        showAtOnce('library', queryFulfilled, () => [
          dispatch(
            cultureConnectApi.util.updateQueryData('hasConnection', undefined, (draft) => {
              draft.hasConnection = false;
            }),
          ),
        ]);
        dispatch(apiSlice.util.invalidateTags(['LibraryAccounts', 'LibraryActivities']));
      },
    }),
    accounts: build.query<LibraryAccount[], void>({
      query: () => '/culture-connect/accounts',
      responseSchema: listOf(account),
      providesTags: ['LibraryAccounts'],
    }),
    activities: build.query<LibraryActivities, { accountId: number }>({
      query: ({ accountId }) => `/culture-connect/accounts/${accountId}/activities`,
      responseSchema: activities,
      providesTags: ['LibraryActivities'],
    }),
  }),
});

export const {
  useHasConnectionQuery,
  useLoginUrlMutation,
  useRedirectUrlMutation,
  useExchangeTokenMutation,
  useDeleteTokenMutation,
  useAccountsQuery,
  useActivitiesQuery,
} = cultureConnectApi;
