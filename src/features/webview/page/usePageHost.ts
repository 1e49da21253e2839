import { useRoute } from '@react-navigation/native';
import { type RefObject, useRef, useState } from 'react';

import type { LoadError, LoadRequest, PageMessage, WebViewHandle } from '@/platform/webView/types';
import { useAppNavigation, useBottomNavigationActiveTab } from '@/routes/navigation';
import { navigationRef, openRoute } from '@/routes/openRoute';
import type { WebviewParams } from '@/routes/params/webview';
import { isWebAppUrl } from '@/routes/webApplication';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { openUnchecked } from '@/shared/openOutside';
import { useUser } from '@/store';

import { logLoadError, logMessageError, WebviewLogger } from '../logger';
import { CVT_WEB_VACCINE_FILENAMES_SCRIPT } from '../scripts';
import { withoutToken, withToken } from '../urls';
import { decideNavigation, type NavigationDecision } from './decideNavigation';
import { type PageEffect, readPageMessage } from './pageMessages';
import type { PageDetails } from './shownPage';

type Step = PageEffect | Exclude<NavigationDecision, { kind: 'fail' }>;

/** Handles the page's messages and navigations. `params.url` is the prepared URL, once `isReady`. */
export function usePageHost(
  webView: RefObject<WebViewHandle | null>,
  params: WebviewParams,
  isReady: boolean,
) {
  const navigation = useAppNavigation<'webview'>();
  // Not the type: the pages that a form leads to have the same one.
  const isForm = useRoute().name === 'webview-service-request';
  const activeTab = useBottomNavigationActiveTab();
  const { fetchToken } = useUser();
  // A ref, because several messages can arrive before the next render.
  const details = useRef<PageDetails>({ pageTitle: params.backLabel, fileNames: {} });
  const [hasReportedLoad, setHasReportedLoad] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [replacement, setReplacement] = useState<Step>();
  const backLabel = params.title || undefined;

  async function signedInUrl(url: string) {
    try {
      return withToken(url, await fetchToken());
    } catch {
      WebviewLogger.error(`Error fetching token for url: ${withoutToken(url)}`);
      return url;
    }
  }

  async function leaveApp(url: string) {
    const target = isWebAppUrl(url) ? await signedInUrl(url) : url;
    // Not `openOutside`: a payment form may open a bank's app, and `decideNavigation` has checked the scheme.
    if (navigation.isFocused()) await openUnchecked(target).catch(() => undefined);
  }

  function perform(step: Step) {
    const replacesPage = step === replacement;
    switch (step.kind) {
      case 'remember':
        details.current = { ...details.current, ...step.details };
        return;
      case 'loaded':
        return setHasReportedLoad(true);
      case 'hasData':
        return setHasFailed(false);
      case 'askFileNames':
        return webView.current?.injectJavaScript(CVT_WEB_VACCINE_FILENAMES_SCRIPT);
      case 'setBackLabel':
        return navigation.setParams({ backLabel: step.backLabel });
      case 'pushPage':
        return navigation.push('webview', step.params);
      case 'openPdf':
        return navigation[replacesPage ? 'popTo' : 'navigate']('pdf', step.params);
      case 'openForm':
        return navigation.navigate('webview-service-request', { ...step.params, backLabel });
      case 'openContact':
        return navigation.navigate('contact', { backLabel });
      case 'openEbox':
        if (!navigation.isFocused()) return;
        if (replacesPage) navigation.goBack();
        // Not `navigation`: that of a closed page opens nothing.
        return navigationRef.dispatch(
          openRoute('ebox-detail', { id: step.id, backTo: activeTab && { tab: activeTab } }),
        );
      case 'openOutside':
        return void leaveApp(step.url);
      case 'goBack':
        return navigation.goBack();
      case 'log':
        return WebviewLogger.log(step.line);
    }
  }

  function onMessage(message: PageMessage) {
    try {
      readPageMessage(message, { ...params, ...details.current }).forEach(perform);
    } catch (error) {
      logMessageError(error);
    }
  }

  function onShouldStartLoad(load: LoadRequest) {
    // The citizen can use a page that has reported itself, even while its pictures still load.
    const request = { ...load, isFirstLoad: load.isFirstLoad && !hasReportedLoad };
    const decision = decideNavigation(request, { ...params, ...details.current });
    if (decision.kind === 'fail') {
      setHasFailed(true);
      const url = withoutToken(request.url);
      WebviewLogger.error(`Error trying to open webview with url: ${url}`, decision.error);
    } else if (request.isFirstLoad && (decision.kind === 'openPdf' || decision.kind === 'openEbox')) {
      setReplacement(decision);
    } else {
      perform(decision);
    }
    return decision.kind === 'load';
  }

  // The web view doesn't ask about its own URL.
  const firstLoad = { url: params.url, isTopFrame: true, isFirstLoad: true };
  const isPage = decideNavigation(firstLoad, { ...params, fileNames: {} }).kind === 'load';
  useOnFocus(() => onShouldStartLoad(firstLoad), isReady && !isPage);
  // What the first load leads to takes the place of the page, which has nothing to show.
  useOnFocus(() => replacement && perform(replacement), !!replacement);

  /** The web application's pages and request forms report themselves. Other sites, such as that of a payment, never do. */
  function onLoadEnd(url: string) {
    if (!isForm && !isWebAppUrl(url)) setHasReportedLoad(true);
  }

  function onError(error: LoadError) {
    setHasFailed(true);
    logLoadError(error, params.url);
  }

  return {
    isPage,
    hasReportedLoad,
    hasFailed,
    handlers: { onMessage, onShouldStartLoad, onLoadEnd, onError },
  };
}
