import type { LibraryAccountState } from '@/shared/enums';

import { apiSlice } from '../api';

/** Whether the citizen's account is linked to the library network. */
export type LibraryConnection = { hasConnection: boolean };

export type LibraryAccount = {
  id: number;
  firstName: string;
  lastName: string;
  barcode: string;
  status: LibraryAccountState;
  blockedReason?: string;
  /** The day before which the citizen must visit the library. */
  pendingValidationDate?: string;
  expirationDate: string;
  library: { name: string; website: string; readingTips: boolean; movieStreaming: boolean };
};

/** How many there are, and the library's page about them; of fines the amount in euro. */
type Activity = { amount: number; url: string };
export type LibraryActivities = Record<'loans' | 'holds' | 'fines', Activity>;

type ReturnAddress = { redirectUrl: string };
type OauthResult = { oauthSecret: string; oauthToken: string; oauthVerifier: string };

/** The citizen's accounts at the library network. */
export const cultureConnectApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    hasConnection: build.query<LibraryConnection, void>({
      query: () => '/culture-connect/has-connection',
    }),
    loginUrl: build.mutation<{ url: string }, ReturnAddress>({
      query: (body) => ({ url: '/culture-connect/login-url', method: 'POST', body }),
    }),
    redirectUrl: build.mutation<{ url: string }, ReturnAddress>({
      query: (body) => ({ url: '/culture-connect/redirect', method: 'POST', body }),
    }),
    exchangeToken: build.mutation<unknown, OauthResult>({
      query: (body) => ({ url: '/culture-connect/exchange', method: 'POST', body }),
      invalidatesTags: ['LibraryAccounts', 'LibraryActivities'],
    }),
    deleteToken: build.mutation<unknown, void>({
      query: () => ({ url: '/culture-connect/token', method: 'DELETE' }),
      // Every screen shows the library as disconnected at once; a failed request takes that back.
      onQueryStarted: async (_, { dispatch, queryFulfilled }) => {
        const patch = dispatch(
          cultureConnectApi.util.updateQueryData('hasConnection', undefined, (draft) => {
            draft.hasConnection = false;
          }),
        );
        dispatch(apiSlice.util.invalidateTags(['LibraryAccounts', 'LibraryActivities']));
        await queryFulfilled.catch(patch.undo);
      },
    }),
    accounts: build.query<LibraryAccount[], void>({
      query: () => '/culture-connect/accounts',
      providesTags: ['LibraryAccounts'],
    }),
    activities: build.query<LibraryActivities, { accountId: number }>({
      query: ({ accountId }) => `/culture-connect/accounts/${accountId}/activities`,
      providesTags: ['LibraryActivities'],
    }),
  }),
});

export const {
  useHasConnectionQuery,
  useLazyHasConnectionQuery,
  useLoginUrlMutation,
  useRedirectUrlMutation,
  useExchangeTokenMutation,
  useDeleteTokenMutation,
  useAccountsQuery,
  useActivitiesQuery,
} = cultureConnectApi;
