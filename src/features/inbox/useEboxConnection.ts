import { useFailureToast } from '@/components';
import config from '@/config';
import { subscribeToAppState } from '@/platform/appState';
import { useInboxNavigation } from '@/routes/navigation';
import { openOutside } from '@/shared/openOutside';
import { type AppDispatch, refresh, useAppDispatch, useUser } from '@/store';

import { eboxApi } from './eboxApi';

function authorizeUrl(token?: string) {
  const redirectUri = encodeURIComponent(`${config.SCHEME}://auth/callback`);
  const tokenParam = token ? `&token=${encodeURIComponent(token)}` : '';
  return `${config.WEB_URL}/app/ebox/authorize?redirectUri=${redirectUri}${tokenParam}`;
}

/** A renewal shows only in a new list response, and the cache doesn't refetch after less than a minute away. */
function refetchListOnReturn(dispatch: AppDispatch) {
  const stop = subscribeToAppState((state) => {
    if (state !== 'active') return;
    stop();
    void dispatch(eboxApi.endpoints.eboxList.initiate(undefined, { subscribe: false, forceRefetch: true }));
  });
}

/**
 * Sends the citizen to the web application to link the eBox or renew the link. `onDone` runs once the browser has
 * opened; the completed link arrives with the person record, which reloads when the app returns to the foreground.
 */
export function useEboxConnection(onDone?: () => unknown) {
  const dispatch = useAppDispatch();
  const { person, fetchToken } = useUser();
  const { isFocused } = useInboxNavigation();
  const showFailure = useFailureToast();

  /** Rejects when the token request fails, after a toast has said so. */
  async function handleReconnect() {
    const token = await fetchToken().catch((error: unknown) => {
      showFailure();
      throw error;
    });
    if (!isFocused()) return;
    const isOpen = await openOutside(authorizeUrl(token));
    if (isOpen) refetchListOnReturn(dispatch);
    if (person?.eboxActive !== true) await dispatch(refresh());
    onDone?.();
  }

  return { handleReconnect };
}
