import { useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useState } from 'react';

import { useAppSelector, useUser } from '@/store';

import { eboxApi, isNotFound, parseEboxError, useEboxItemQuery, useEboxListQuery } from './eboxApi';
import { findDocument } from './findDocument';
import type { EboxItem } from './records';

const POLLING_INTERVAL = 2000;

type DocumentState =
  | { status: 'loading' | 'notLinked' | 'unknown' }
  | { status: 'failed'; retry?: () => unknown }
  | { status: 'done'; document: EboxItem };

/** An eBox document from the cached list. One that isn't in it is fetched alone, repeatedly until it arrives. */
export function useDocument(id?: string, timestamp?: string): DocumentState {
  const { isLoggedIn, person } = useUser();
  const isLinked = person?.eboxActive === true;
  const isFocused = useIsFocused();
  const [openedAt] = useState(Date.now);

  const { listed, isListLoading } = useEboxListQuery(undefined, {
    skip: !isLoggedIn,
    selectFromResult: ({ currentData, isLoading, isUninitialized }) => ({
      listed: currentData && findDocument(currentData.items, id, timestamp),
      isListLoading: isLoading || isUninitialized,
    }),
  });
  // The list comes first: it may find by time a document whose id the backend doesn't know.
  const arg = id && isLinked && !listed && !isListLoading ? { id } : skipToken;
  const fetched = useAppSelector((state) => eboxApi.endpoints.eboxItem.select(arg)(state).data);
  const document = listed ?? fetched;
  const single = useEboxItemQuery(arg, { pollingInterval: !document && isFocused ? POLLING_INTERVAL : 0 });

  if (!id && !timestamp) return { status: 'failed' };
  if (!isLinked || parseEboxError(single.error).needsNewEBoxConnection) return { status: 'notLinked' };
  // The cache still holds the error of an earlier visit, when the document may not have existed yet.
  const hasFailed = single.isError && (single.startedTimeStamp ?? 0) >= openedAt;
  if (hasFailed && isNotFound(single.error)) return { status: 'unknown' };
  if (document) return { status: 'done', document };
  if (hasFailed) return { status: 'failed', retry: single.refetch };
  return { status: id || isListLoading ? 'loading' : 'failed' };
}
