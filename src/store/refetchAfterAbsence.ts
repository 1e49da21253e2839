import { subscribeToAppState } from '@/platform/appState';
import { subscribeToNetwork } from '@/platform/network';

import { apiSlice } from './api';
import type { AppStore } from './store';

const longEnough = 60;

/** Calls back on a return after more than a minute away. */
function onReturn(callBack: () => void) {
  let leftAt: number | undefined;
  return (isHere: boolean) => {
    if (!isHere) {
      leftAt ??= Date.now();
      return;
    }
    if (leftAt && Math.floor((Date.now() - leftAt) / 1000) > longEnough) callBack();
    leftAt = undefined;
  };
}

type Endpoints = Record<
  string,
  { initiate: (arg: unknown, options: object) => Parameters<AppStore['dispatch']>[0] }
>;

/**
 * Refetches the queries that a screen reads. The request cache could do this itself, but would then forget all other
 * responses, which the citizen may want to return to without network.
 */
export function refetchInView(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  isWanted = (_query: { status: string }) => true,
) {
  const cache = dispatch(apiSlice.util.getMiddlewareState());
  for (const [key, query] of Object.entries(getState().api.queries)) {
    if (!query?.endpointName || !cache?.getSubscriptionCount(key) || !isWanted(query)) continue;
    const { initiate } = (apiSlice.endpoints as Endpoints)[query.endpointName]!;
    dispatch(initiate(query.originalArgs, { subscribe: false, forceRefetch: true }));
  }
}

/** Refetches what is in view when the citizen or the network has been away for long, and what failed at any reconnect. */
export function refetchAfterAbsence(store: AppStore) {
  const refetch = () => refetchInView(store);
  const looking = onReturn(refetch);
  const online = onReturn(refetch);
  subscribeToAppState((state) => looking(state === 'active'));
  let wasCutOff = false;
  subscribeToNetwork(({ isConnected, isInternetReachable }) => {
    if (isConnected === null) return;
    online(isConnected);
    // Wider than `isOffline`: requests also fail on a network that has no internet access.
    const isCutOff = !isConnected || isInternetReachable === false;
    if (wasCutOff && !isCutOff) refetchInView(store, ({ status }) => status === 'rejected');
    wasCutOff = isCutOff;
  });
}
