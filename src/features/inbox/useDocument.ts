import { useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useEffectEvent, useState } from 'react';

import { useUser } from '@/store';

import { eboxApi, isNotFound, parseEboxError, useEboxListQuery } from './eboxApi';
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

  const { eboxItem } = eboxApi.endpoints;
  const arg = id && isLinked && !list.byId ? { id } : skipToken;
  const single = eboxItem.useQueryState(arg);
  const hasFailed = single.isError && isNew(single.startedTimeStamp);
  const isUnknown = isLinked && !list.byId && (!id || (hasFailed && isNotFound(single.error)));
  // An unknown id isn't asked again: any other error would take away the letter that was found by its time.
  const { refetch } = eboxItem.useQuerySubscription(isUnknown ? skipToken : arg, {
    pollingInterval: isFocused && !single.currentData ? POLLING_INTERVAL : 0,
  });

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
  return hasFailed ? { status: 'failed', retry: refetch } : { status: 'loading' };
}
