import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView as LibraryWebView } from 'react-native-webview';

import { device } from '../device';
import type { LoadRequest, WebViewProps } from './types';
import { isWebUrl, originOf, unsupportedUrl } from './urls';

export const WebView = (props: WebViewProps) => <Page key={props.url} {...props} />;

/** iOS reports an error for a script whose last value it can't serialize. */
const withResult = (script?: string) => script && `${script}\n;true;`;

/** Whether a link to `target` only scrolls in the page at `shown`. */
const isJumpWithin = (shown: string, target: string) =>
  target.includes('#') && target.split('#')[0] === shown.split('#')[0];

function Page({
  ref,
  url,
  headers,
  title,
  scriptBeforeContent,
  scriptAfterLoad,
  injectsIntoSubFrames,
  onMessage,
  onShouldStartLoad,
  onDownload,
  onLoadEnd,
  onError,
  style,
  ...settings
}: WebViewProps) {
  const view = useRef<LibraryWebView>(null);
  const isFirstLoad = useRef(true);
  const shownUrl = useRef(url);
  const injectJavaScript = (script: string) => view.current?.injectJavaScript(withResult(script) ?? '');
  useImperativeHandle(ref, () => ({ injectJavaScript }));

  const isSupported = isWebUrl(url);
  const reportUnsupported = useEffectEvent(() => onError?.(unsupportedUrl));
  useEffect(() => {
    if (!isSupported) reportUnsupported();
  }, [isSupported]);
  if (!isSupported) return null;

  function shouldStart(request: Partial<LoadRequest> & { url: string }) {
    // Despite the library's types, Android's request has neither of the two.
    const { url: target, isTopFrame = true, navigationType } = request;
    // Only iOS asks about a reload. Refusing it would leave the view blank after the system has ended its process.
    if (isTopFrame && navigationType === 'reload') return true;
    // Only iOS asks about a jump within the page.
    if (isTopFrame && isJumpWithin(shownUrl.current, target)) return true;
    const isFirst = isFirstLoad.current && isTopFrame && (navigationType ?? 'other') === 'other';
    // Only iOS asks about the view's own URL.
    if (isFirst && target === url) return true;
    return onShouldStartLoad?.({ url: target, isTopFrame, navigationType, isFirstLoad: isFirst }) ?? true;
  }

  function openInThisView(target: string) {
    if (shouldStart({ url: target, isTopFrame: true, navigationType: 'click' }) && isWebUrl(target)) {
      injectJavaScript(`location.assign(${JSON.stringify(target)})`);
    }
  }

  return (
    // Until version 16, the library's types refuse every prop without the type argument.
    <LibraryWebView<object>
      {...settings}
      ref={view}
      source={{ uri: url, headers }}
      containerStyle={style}
      accessible={false}
      applicationNameForUserAgent={`MijnCivaltoApp/${device.appVersion}`}
      // The library hands URLs outside this list to the system without asking us.
      originWhitelist={['*']}
      allowFileAccess={false}
      allowUniversalAccessFromFileURLs={false}
      webviewDebuggingEnabled={false}
      mixedContentMode="compatibility"
      contentMode="mobile"
      sharedCookiesEnabled
      allowsBackForwardNavigationGestures
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      injectedJavaScriptBeforeContentLoaded={withResult(scriptBeforeContent)}
      injectedJavaScript={withResult(scriptAfterLoad)}
      injectedJavaScriptForMainFrameOnly={!injectsIntoSubFrames}
      // Always set: iOS runs no injected script in a view without a message handler.
      onMessage={({ nativeEvent }) =>
        onMessage?.({
          data: nativeEvent.data,
          origin: originOf(nativeEvent.url),
          isFirstLoad: isFirstLoad.current,
        })
      }
      onShouldStartLoadWithRequest={shouldStart}
      // Without a listener, iOS shows an attachment in the page if it can, such as a PDF.
      onFileDownload={onDownload && (({ nativeEvent }) => onDownload(nativeEvent.downloadUrl))}
      // iOS loads a new window in this view by itself; Android would load it in an invisible one.
      onOpenWindow={
        Platform.OS === 'android' ? ({ nativeEvent }) => openInThisView(nativeEvent.targetUrl) : undefined
      }
      onLoadEnd={({ nativeEvent }) => {
        isFirstLoad.current = false;
        shownUrl.current = nativeEvent.url;
        onLoadEnd?.(nativeEvent.url);
      }}
      onError={(event) => {
        // Leaves out the library's English error page.
        event.preventDefault();
        onError?.({ code: event.nativeEvent.code, description: event.nativeEvent.description });
      }}
      onHttpError={({ nativeEvent: { statusCode, description } }) =>
        onError?.({ code: statusCode, description })
      }
      // The system ends a page's process when memory is short. Only an iOS view can be used again after that.
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={() => onError?.({ code: -1, description: 'The system ended the page' })}
    />
  );
}
