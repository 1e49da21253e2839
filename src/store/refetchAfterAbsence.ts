import type { setupListeners } from '@reduxjs/toolkit/query';

import { subscribeToAppState } from '@/platform/appState';
import { subscribeToNetwork } from '@/platform/network';

const longEnough = 60;

/** Calls back on a return that follows more than a minute away. */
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

/** Has the request cache fetch anew what is in view, when the citizen or the network has been away for long. */
export const refetchAfterAbsence: NonNullable<Parameters<typeof setupListeners>[1]> = (
  dispatch,
  { onFocus, onOnline },
) => {
  const looking = onReturn(() => dispatch(onFocus()));
  const online = onReturn(() => dispatch(onOnline()));
  const stopWatching = [
    subscribeToAppState((state) => looking(state === 'active')),
    subscribeToNetwork(({ isConnected }) => {
      if (isConnected !== null) online(isConnected);
    }),
  ];
  return () => stopWatching.forEach((stop) => stop());
};
