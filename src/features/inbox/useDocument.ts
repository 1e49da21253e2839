import { useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppSelector, useUser } from '@/store';

import { eboxApi, isNotFound, parseEboxError, useEboxItemQuery, useEboxListQuery } from './eboxApi';
import { findById, findByTime } from './findDocument';
import type { EboxItem } from './records';

const POLLING_INTERVAL = 2000;

type DocumentState =
  | { status: 'loading' | 'signedOut' | 'notLinked' | 'unknown' }
  | { status: 'failed'; retry: () => unknown }
  | { status: 'done'; document: EboxItem };

/**
 * An eBox document from the cached list. One that isn't in it is fetched alone, repeatedly until it arrives. The backend
 * may not know the id that a notification gives: then the document is found by the notification's time.
 */
export function useDocument(id?: string, timestamp?: string): DocumentState {
  const { isLoggedIn, person } = useUser();
  const isLinked = isLoggedIn && person?.eboxActive === true;
  const isFocused = useIsFocused();
  // The cache still holds the results of earlier visits, when the document may not have existed yet.
  const [openedAt] = useState(Date.now);
  const isNew = (time = 0) => time >= openedAt;

  const list = useEboxListQuery(undefined, {
    skip: !isLoggedIn,
    selectFromResult: ({ currentData, isError, isFetching, startedTimeStamp, fulfilledTimeStamp }) => ({
      byId: findById(currentData?.items ?? [], id),
      byTime: timestamp ? findByTime(currentData?.items ?? [], timestamp) : undefined,
      isNew: isNew(fulfilledTimeStamp),
      isOld: !isFetching && !isNew(startedTimeStamp),
      hasFailed: isError && isNew(startedTimeStamp),
    }),
  });

  const arg = id && isLinked && !list.byId ? { id } : skipToken;
  const isAwaited = useAppSelector((state) => {
    const { data, error } = eboxApi.endpoints.eboxItem.select(arg)(state);
    return !data && !isNotFound(error);
  });
  const single = useEboxItemQuery(arg, { pollingInterval: isAwaited && isFocused ? POLLING_INTERVAL : 0 });
  const hasFailed = single.isError && isNew(single.startedTimeStamp);
  const isUnknown = isLinked && !list.byId && (!id || (hasFailed && isNotFound(single.error)));

  // An older list may hold only an earlier letter of about the same time.
  const needsNewList = isUnknown && !!timestamp && !list.isNew;
  // A request that was under way already can still bring a new one, or fail.
  const mustRefetch = needsNewList && list.isOld;
  const refetchList = useEffectEvent(() => list.refetch());
  useEffect(() => {
    if (mustRefetch) void refetchList();
  }, [mustRefetch]);

  if (!isLoggedIn) return { status: 'signedOut' };
  if (!isLinked || parseEboxError(single.error).needsNewEBoxConnection) return { status: 'notLinked' };
  if (needsNewList) return list.hasFailed ? { status: 'failed', retry: list.refetch } : { status: 'loading' };
  const document = list.byId ?? (isUnknown ? list.byTime : single.currentData);
  if (document) return { status: 'done', document };
  if (isUnknown) return { status: 'unknown' };
  return hasFailed ? { status: 'failed', retry: single.refetch } : { status: 'loading' };
}
