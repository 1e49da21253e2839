import config from '@/config';
import { openOutside } from '@/shared/openOutside';
import { refresh, useAppDispatch, useUser } from '@/store';

function authorizeUrl(token?: string) {
  const redirectUri = encodeURIComponent(`${config.SCHEME}://auth/callback`);
  const tokenParam = token ? `&token=${encodeURIComponent(token)}` : '';
  return `${config.WEB_URL}/app/ebox/authorize?redirectUri=${redirectUri}${tokenParam}`;
}

/**
 * Sends the citizen to the web application to link the eBox or renew the link. `onDone` runs once the browser has
 * opened; the completed link arrives with the person record, which reloads when the app returns to the foreground.
 */
export function useEboxConnection(onDone?: () => unknown) {
  const dispatch = useAppDispatch();
  const { person, fetchToken } = useUser();

  /** Rejects when the token request fails. */
  async function handleReconnect() {
    await openOutside(authorizeUrl(await fetchToken()));
    if (person?.eboxActive !== true) await dispatch(refresh());
    onDone?.();
  }

  return { handleReconnect };
}
