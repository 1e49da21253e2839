import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { PageLoader } from '@/components';
import { LANDSCAPE_WIDTH } from '@/config';
import { device } from '@/platform/device';
import { WebView } from '@/platform/webView';
import type { LoadRequest } from '@/platform/webView/types';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import { decodeOrKeep } from '@/shared/decodeOrKeep';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { openUnchecked } from '@/shared/openOutside';
import { parseUrl } from '@/shared/parseUrl';
import { allowsDebugMode } from '@/shared/testBuild';
import { tID } from '@/shared/testId';

import { PageAlert, Reloadable } from '../components/PageAlert';
import { PageFrame } from '../components/PageFrame';
import { styles } from '../components/styles';
import { WebViewLoggedOut } from '../components/WebViewLoggedOut';
import type { Embed } from '../embed/embedLinks';
import { useWebviewEmbedSdkHost } from '../embed/useWebviewEmbedSdkHost';
import { needsSsoToken, useOwnedSsoName, useWebviewSso } from '../embed/useWebviewSso';
import { logLoadError } from '../logger';
import { POSTMESSAGE_FORWARDING } from '../scripts';
import { isFrameUrl, isHttpUrl, mayOpenOutside } from '../urls';
import { useCitizenKey } from '../useCitizenKey';
import { useDownloads } from '../useDownloads';

/** Shows another party's web service, which talks to the app over the embed protocol. */
export function WebViewEmbedSdkComponent({ route }: ScreenProps<'webview-embed-sdk'>) {
  const url = route.params?.url ?? '';
  const ownedName = useOwnedSsoName(url, route.params?.ssoName);
  // Params from outside the app are strings, so they never equal `true`.
  const isTypedByTester = route.params?.isTypedByTester === true && allowsDebugMode(device.bundleId);
  const ssoName = isTypedByTester ? route.params?.ssoName : ownedName;
  const citizen = useCitizenKey();

  if (!isHttpUrl(decodeOrKeep(url))) return <PageAlert />;
  // A second link reuses the open screen, and must inherit neither its token nor its connection.
  const key = JSON.stringify([url, ssoName, needsSsoToken(url, ssoName) && citizen]);
  return (
    <Reloadable>
      <EmbeddedPage key={key} url={url} ssoName={ssoName} />
    </Reloadable>
  );
}

/** A link for another app, such as the phone's or a bank's, would replace the embed with an error page. */
function loadsInView({ url }: LoadRequest) {
  if (isFrameUrl(url)) return true;
  const link = parseUrl(url);
  if (link && mayOpenOutside(link)) openUnchecked(link.href).catch(() => undefined);
  return false;
}

function EmbeddedPage({ url: address, ssoName }: Embed) {
  const { setOptions, setParams } = useAppNavigation<'webview-embed-sdk'>();
  const isLandscape = useIsLandscape();
  const { url, urlReady, urlNeedsLogin, urlError } = useWebviewSso(address, ssoName);
  const { viewProps, status, title, backLabel } = useWebviewEmbedSdkHost({
    url: address,
    ssoName,
    enabled: urlReady,
  });
  const downloads = useDownloads();

  useLayoutEffect(() => {
    setOptions({ title });
    if (backLabel) setParams({ backLabel });
  }, [backLabel, setOptions, setParams, title]);

  if (urlNeedsLogin) return <WebViewLoggedOut />;
  if (status === 'error' || urlError) return <PageAlert />;
  return (
    <View style={styles.webview}>
      {urlReady && (
        <PageFrame>
          <WebView
            {...viewProps}
            {...downloads}
            url={url}
            title={title}
            textZoom={100}
            mediaCapturePermissionGrantType="grantIfSameHostElsePrompt"
            scriptBeforeContent={POSTMESSAGE_FORWARDING}
            onShouldStartLoad={loadsInView}
            onError={(error) => logLoadError(error, address)}
            style={isLandscape && landscape.column}
            {...tID('webview')}
          />
        </PageFrame>
      )}
      {status === 'loading' && <PageLoader />}
    </View>
  );
}

const landscape = StyleSheet.create({ column: { width: LANDSCAPE_WIDTH, alignSelf: 'center' } });
