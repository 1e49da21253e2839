/*
 * Shows a web page inside the app, or the signed-out page, loader or alert in its stead. The outer
 * component settles login and address, then mounts a page keyed by citizen and URL, so that a
 * change of either starts with fresh state. Inside, a page that needs a token gets its web view
 * only once the token is there. Load reports, a time limit and failures then decide whether the
 * loader or the alert is shown with it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { FADE_OUT_TIME, PageLoader } from '@/components';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { WebView } from '@/platform/webView';
import type { WebViewHandle } from '@/platform/webView/types';
import type { WebviewParams } from '@/routes/params/webview';
import { isWebAppUrl } from '@/routes/webApplication';
import { useAccessibilityFocus } from '@/shared/hooks/useAccessibilityFocus';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { useHasElapsed } from '@/shared/hooks/useHasElapsed';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

import { usePageHost } from '../page/usePageHost';
import { useWebviewToken } from '../page/useWebviewToken';
import { CVT_WEB_INIT_SCRIPT, CVT_WEB_INIT_SCRIPT_SCALE_VIEWPORT } from '../scripts';
import { isHttpUrl, prepareUrl } from '../urls';
import { useCitizenKey } from '../useCitizenKey';
import { downloadTexts } from '../useDownloads';
import { PageAlert, Reloadable } from './PageAlert';
import { PageFrame } from './PageFrame';
import { styles } from './styles';
import { WebViewLoggedOut } from './WebViewLoggedOut';

/** Android doesn't always deliver a page's report that it has loaded. */
const ANDROID_LOAD_LIMIT = 15_000;

/** Shows one web page; a page of the web application opens signed in. An empty `url` shows the loader. */
export function WebViewStandaloneComponent(props: WebviewParams) {
  const { isLoggedIn } = useUser();
  // Read before the early returns, because React needs the same hooks in the same order on every
  // render.
  const citizen = useCitizenKey();
  if (!isLoggedIn) return <WebViewLoggedOut />;
  if (!props.url) return <PageLoader />;
  if (!isHttpUrl(props.url)) return <PageAlert />;
  return (
    <Reloadable>
      <Page key={`${citizen} ${props.url}`} {...props} />
    </Reloadable>
  );
}

function Page({ url: requestedUrl, title, backLabel, type = 'default' }: WebviewParams) {
  const { t } = useTranslation();
  // Two decimals are kept, so 1.2345 becomes 1.23. A result of 0 or NaN falls back to 1.
  const scale = Math.round(useFontSizeMultiplier() * 100) / 100 || 1;
  const webView = useRef<WebViewHandle>(null);
  const needsToken = isWebAppUrl(requestedUrl);
  const { token, hasFailed: hasTokenFailed } = useWebviewToken(needsToken);
  const url = prepareUrl(requestedUrl, token);
  const isReady = !needsToken || !!token;
  const host = usePageHost(webView, { url, title, backLabel, type }, isReady);
  const { isPage, hasReportedLoad, hasFailed, handlers } = host;

  const hasTimedOut = useHasElapsed(ANDROID_LOAD_LIMIT, isReady && device.system === 'android');
  // A default page outside the web application counts as loaded at once, without waiting for a
  // report.
  const isOtherSite = type === 'default' && !needsToken;
  const isLoaded = isOtherSite || hasReportedLoad || hasTimedOut;
  // `isLoaded` starts the fade, and the loader is removed only after `FADE_OUT_TIME`. Removing it
  // straight away would cut the fade off.
  const isLoaderHidden = useHasElapsed(FADE_OUT_TIME, isLoaded);
  const isLoading = !isLoaderHidden && !hasFailed;

  const [anchor, focusAnchor] = useAccessibilityFocus();
  // An effect event calls the latest `focusAnchor` without being a dependency, so the effect below
  // reruns only when `isLoaderHidden` changes.
  const moveFocus = useEffectEvent(focusAnchor);
  useEffect(() => {
    if (isLoaderHidden && device.system === 'ios') moveFocus();
  }, [isLoaderHidden]);

  // Without a token the web view isn't mounted, so the alert takes the place of the whole page
  // instead of lying over it.
  if (hasTokenFailed) return <PageAlert />;
  return (
    <View
      role="group"
      accessible={isLoading}
      aria-label={isLoading ? t('general.loading') : undefined}
      style={styles.webview}
    >
      <View ref={anchor} accessible />
      {isReady && isPage && (
        <PageFrame isHidden={hasFailed}>
          <WebView
            ref={webView}
            url={url}
            title={title || undefined}
            scriptAfterLoad={`${CVT_WEB_INIT_SCRIPT} ${CVT_WEB_INIT_SCRIPT_SCALE_VIEWPORT(scale)}`}
            injectsIntoSubFrames
            {...downloadTexts()}
            {...handlers}
            {...tID('webview')}
          />
        </PageFrame>
      )}
      {isLoading && <PageLoader isFadingOut={isLoaded} />}
      {hasFailed && <PageAlert />}
    </View>
  );
}
