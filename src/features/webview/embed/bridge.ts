import type { PageMessage, WebViewHandle } from '@/platform/webView/types';
import { parseUrl } from '@/shared/parseUrl';

import { logMessageError, WebviewLogger } from '../logger';
import { CLIENT_SOURCE, type Listener, type Receiver, type Sender } from './protocol/messages';

/**
 * Carries the embed protocol between a web view and its host. The embed's origin is the one where the view's first load
 * ends: no messages are exchanged with a site that the view navigates to later, or with a cross-origin frame.
 */
export function createBridge() {
  let webView: WebViewHandle | null = null;
  let embedOrigin: string | undefined;
  let messageListener: Listener | undefined;
  /** Pages connect before their load ends, when the origin isn't settled yet. */
  const early: PageMessage[] = [];

  const sender: Sender = {
    postMessage(message) {
      const [origin, data] = [JSON.stringify(embedOrigin ?? ''), JSON.stringify(message)];
      webView?.injectJavaScript(`if (location.origin === ${origin}) window.postMessage(${data});`);
    },
  };

  const receiver: Receiver = {
    addEventListener(type: string, listener) {
      if (type !== 'message') {
        throw new Error(
          `Can't add '${type}' event listener to webview host: only type 'message' is supported`,
        );
      }
      messageListener = listener;
    },
    removeEventListener() {
      messageListener = undefined;
    },
  };

  function deliver({ data: text, origin }: PageMessage) {
    if (!text || origin !== embedOrigin) return;
    try {
      const data = JSON.parse(text);
      // The page's script also forwards the host's own messages.
      if (data?.source !== CLIENT_SOURCE) return;
      if (messageListener) messageListener({ data, origin });
      else WebviewLogger.warn('No registered embed SDK message listener for event:', data);
    } catch (error) {
      logMessageError(error);
    }
  }

  /** The props that connect a `WebView`. */
  const viewProps = {
    ref(handle: WebViewHandle | null) {
      webView = handle;
    },
    onMessage(message: PageMessage) {
      if (embedOrigin) deliver(message);
      else early.push(message);
    },
    onLoadEnd(url: string) {
      embedOrigin ??= parseUrl(url)?.origin;
      early.splice(0).forEach(deliver);
    },
  };

  return { sender, receiver, viewProps };
}
