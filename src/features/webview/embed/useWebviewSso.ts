import { useEffect, useEffectEvent, useState } from 'react';

import { ownsSsoName } from '@/routes/webApplication';
import { decodeOrKeep } from '@/shared/decodeOrKeep';
import { parseUrl } from '@/shared/parseUrl';
import { bfaClient, type RootState, useAppSelector, useGaldrum, useUser, webviewsApi } from '@/store';

import { WebviewLogger } from '../logger';
import { TOKEN_PLACEHOLDER } from './embedLinks';

/** The embedded services on the theme pages that the backend has listed. */
const listedServices = (state: RootState) =>
  webviewsApi.util
    .selectCachedArgsForQuery(state, 'getWebviews')
    .flatMap((theme) => webviewsApi.endpoints.getWebviews.select(theme)(state).data?.items ?? [])
    .flatMap(({ url, sdk }) => (sdk?.ssoName ? { url, client: sdk.ssoName } : []));

/** The name, provided that the URL belongs to it: any link can pair any URL with any name. */
export function useOwnedSsoName(address: string, ssoName?: string) {
  const { galdrumEmbedClient: client, galdrumEmbedUrl, galdrumNocturneEmbedUrl } = useGaldrum();
  const eventPages = [galdrumEmbedUrl, galdrumNocturneEmbedUrl].map((url) => ({ url, client }));
  // Decoding can change the host, so it comes first.
  const url = decodeOrKeep(address);
  return useAppSelector((state) =>
    ssoName && ownsSsoName(url, ssoName, [...eventPages, ...listedServices(state)]) ? ssoName : undefined,
  );
}

export const needsSsoToken = (address: string, ssoName?: string) =>
  !!ssoName && decodeOrKeep(address).includes(TOKEN_PLACEHOLDER);

/** Fills in the URL's single-sign-on token. It caches the token: remount it for another URL, name or citizen. */
export function useWebviewSso(address: string, ssoName?: string) {
  const { auth, isLoggedIn, getAccessToken } = useUser();
  const [token, setToken] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const needsToken = needsSsoToken(address, ssoName);
  const shouldRequest = needsToken && isLoggedIn && token === undefined;

  const requestToken = useEffectEvent(async () =>
    bfaClient.authorization.ssoToken((await getAccessToken()) ?? '', ssoName ?? ''),
  );
  useEffect(() => {
    if (!shouldRequest) return;
    let isCurrent = true;
    requestToken().then(
      (response) => isCurrent && setToken(response.token),
      (error: unknown) => {
        WebviewLogger.error('Error getting SSO token:', error);
        if (isCurrent) setHasFailed(true);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [shouldRequest, auth]);

  const urlReady = !needsToken || (token !== undefined && isLoggedIn);
  const filledIn = decodeOrKeep(address).replace(TOKEN_PLACEHOLDER, () => token ?? '');
  return {
    urlReady,
    urlNeedsLogin: needsToken && !isLoggedIn,
    urlError: hasFailed && token === undefined,
    // In its parsed form, so that the web view can't read another host in it than the one that was checked.
    url: (urlReady && parseUrl(filledIn)?.href) || '',
  };
}
