import { apiSlice } from '../api';

export type LibraryAccount = {
  id: string;
  library?: { name?: string; readingTips?: string };
  status?: string;
  blockedReason?: string;
  pendingValidationDate?: string;
  expirationDate?: string;
  barcode?: string;
  firstName?: string;
  lastName?: string;
};

export type LibraryActivities = {
  fines?: { amount?: number; url?: string };
  loans?: { amount?: number };
  holds?: { amount?: number };
};

type ReturnAddress = { redirectUrl: string };
type OauthResult = { oauthSecret: string; oauthToken: string; oauthVerifier: string };

/** The citizen's accounts at the library network. */
export const cultureConnectApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    hasConnection: build.query<{ hasConnection: boolean }, void>({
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
    activities: build.query<LibraryActivities, { accountId: string }>({
      query: ({ accountId }) => `/culture-connect/accounts/${encodeURIComponent(accountId)}/activities`,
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
