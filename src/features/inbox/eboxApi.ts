import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import * as v from 'valibot';

import { apiSlice, type AppDispatch, type RootState, showAtOnce, updateEboxConsent } from '@/store';

import { type EboxItem, eboxItem, eboxList } from './records';

/** An id from a link may be percent-encoded already, so only characters that would end the path segment are encoded. */
const toSegment = (id: string) => id.replace(/[/\\?#\s]/g, encodeURIComponent);

function setPaid(document: EboxItem, paidAt?: string) {
  const status = document.paymentInfo?.paymentStatus;
  if (!status) return;
  status.markedAsPaid = !!paidAt;
  status.dateMarkedAsPaid = paidAt;
}

export const eboxApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    eboxList: build.query({
      query: (_: void) => '/ebox',
      responseSchema: eboxList,
      extraOptions: { subject: 'ebox' },
    }),
    eboxItem: build.query({
      query: ({ id }: { id: string }) => `/ebox/${toSegment(id)}`,
      responseSchema: eboxItem,
      extraOptions: { subject: 'ebox' },
    }),
    revokeConsent: build.mutation<unknown, void>({
      query: () => ({ url: '/ebox/revoke', method: 'POST', responseHandler: 'text' }),
      onQueryStarted(_, { dispatch, getState, queryFulfilled }) {
        showAtOnce('ebox', queryFulfilled, () => {
          dispatch(updateEboxConsent(false));
          return [
            { undo: () => dispatch(updateEboxConsent(true)) },
            // Emptied, not removed: the tab bar's count stays subscribed to the list.
            dispatch(eboxApi.util.updateQueryData('eboxList', undefined, () => ({ items: [] }))),
          ];
        });
        function dropDocuments() {
          for (const [key, query] of Object.entries(getState().api.queries)) {
            if (query?.endpointName !== 'eboxItem') continue;
            dispatch(apiSlice.internalActions.removeQueryResult({ queryCacheKey: key as QueryCacheKey }));
          }
        }
        queryFulfilled.then(dropDocuments, () => {});
      },
    }),
    markAsPaid: build.mutation<unknown, { url: string; id: string; markAsPaid: boolean }>({
      query: ({ url }) => ({
        url: 'ebox/payment-status',
        method: 'POST',
        params: { url },
        responseHandler: 'text',
      }),
      onQueryStarted({ id, markAsPaid }, { dispatch, queryFulfilled }) {
        const paidAt = markAsPaid ? new Date().toISOString() : undefined;
        showAtOnce('ebox', queryFulfilled, () =>
          dispatch(patchDocument(id, (document) => setPaid(document, paidAt))),
        );
      },
    }),
  }),
});

export const { useEboxListQuery, useRevokeConsentMutation, useMarkAsPaidMutation } = eboxApi;

/** Changes every cached copy of a document. A copy fetched for a link may be cached under an encoded id. */
function patchDocument(id: string, change: (document: EboxItem) => void) {
  return (dispatch: AppDispatch, getState: () => RootState): { undo: () => void }[] => {
    const { updateQueryData, selectCachedArgsForQuery } = eboxApi.util;
    const patch = (document: EboxItem) => void (document.id === id && change(document));
    return [
      dispatch(updateQueryData('eboxList', undefined, ({ items }) => items.forEach(patch))),
      ...selectCachedArgsForQuery(getState(), 'eboxItem').map((arg) =>
        dispatch(updateQueryData('eboxItem', arg, patch)),
      ),
    ];
  };
}

/** Marks a document as read in the cache only: the backend notices the download itself. */
export const markDocumentAsRead = (id: string) => (dispatch: AppDispatch) => {
  let wasUnread = false;
  dispatch(
    patchDocument(id, (document) => {
      wasUnread ||= !document.read;
      document.read = true;
    }),
  );
  if (!wasUnread) return;
  dispatch(
    eboxApi.util.updateQueryData('eboxList', undefined, (list) => {
      list.unreadCount = Math.max(0, (list.unreadCount ?? 0) - 1);
    }),
  );
};

const errorList = v.object({ data: v.object({ fouten: v.array(v.unknown()) }) });
const noAccess = v.object({ type: v.literal('zandoria_foutmelding_geentoegang_fas') });

/** Whether a query's error says that the backend has lost its access to the citizen's eBox. */
export const parseEboxError = (error?: unknown) => ({
  needsNewEBoxConnection: v.is(errorList, error) && error.data.fouten.some((entry) => v.is(noAccess, entry)),
});

export const isNotFound = (error?: unknown) => v.is(v.object({ status: v.literal(404) }), error);
