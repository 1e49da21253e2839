import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useLibraryNavigation } from '@/routes/navigation';
import { openOutside } from '@/shared/openOutside';
import { parseUrl } from '@/shared/parseUrl';
import {
  type AppDispatch,
  cultureConnectApi,
  type RootState,
  useAppDispatch,
  useExchangeTokenMutation,
  useLoginUrlMutation,
} from '@/store';

import { LibraryStackContext } from './stackContext';

const noPair = { oauth_token: undefined, oauth_verifier: undefined };

const markConnected = (dispatch: AppDispatch, getState: () => RootState) =>
  getState().user.auth?.accessToken &&
  // An upsert, because the lookup may have failed and left nothing to update.
  dispatch(cultureConnectApi.util.upsertQueryData('hasConnection', undefined, { hasConnection: true }));

type Status = 'idle' | 'opening' | 'connecting' | 'failed';

/**
 * Links the library profile (OAuth 1.0): `connect` opens the network's sign-in page and keeps its token secret; the
 * token and verifier of the return link are exchanged with that secret, once.
 */
export function useConnectFlow(oauthToken?: string, oauthVerifier?: string) {
  const { redirectUrl } = useContext(LibraryStackContext);
  const navigation = useLibraryNavigation<'library-not-connected'>();
  const dispatch = useAppDispatch();
  const [getLoginUrl] = useLoginUrlMutation();
  const [exchangeToken] = useExchangeTokenMutation();
  const [status, setStatus] = useState<Status>('idle');
  /** The latest press of the connect button. The response to an earlier one is dropped. */
  const attempt = useRef<{ secret?: string | null }>(undefined);

  useEffect(() => () => (attempt.current = undefined), []);

  async function connect() {
    const own = {};
    attempt.current = own;
    navigation.setParams(noPair);
    setStatus('opening');
    const { data } = await getLoginUrl({ redirectUrl });
    if (attempt.current !== own) return;
    if (!navigation.isFocused()) return setStatus('idle');
    const url = parseUrl(data?.url ?? '');
    attempt.current = { secret: url?.searchParams.get('oauth_token_secret') };
    const isOpened = !!url && (await openOutside(url.href));
    setStatus(isOpened ? 'idle' : 'failed');
  }

  const exchange = useEffectEvent(async (pair: { oauthToken: string; oauthVerifier: string }) => {
    const oauthSecret = attempt.current?.secret;
    navigation.setParams(noPair);
    if (!oauthSecret) return;
    attempt.current = undefined;
    setStatus('connecting');
    const { error } = await exchangeToken({ oauthSecret, ...pair });
    if (error) return setStatus('failed');
    await dispatch(markConnected);
    setStatus('idle');
  });
  useEffect(() => {
    if (oauthToken && oauthVerifier) void exchange({ oauthToken, oauthVerifier });
  }, [oauthToken, oauthVerifier]);

  return { status, connect, clearFailure: () => setStatus('idle') };
}
