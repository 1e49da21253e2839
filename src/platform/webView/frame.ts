// An iframe as a web view. Only same-origin pages are accessible: cross-origin pages get no injected scripts, and their
// navigations and errors are not reported.
import { network } from '../simulated';
import { withTimeout } from '../timeout';
import type { LoadError, LoadRequest, WebViewProps } from './types';
import { isWebUrl, originOf, unsupportedUrl } from './urls';

type Page = Window & typeof globalThis;

const unreachable: LoadError = { code: -2, description: 'The server could not be reached' };

export function runScript(document: Document | null | undefined, script?: string) {
  if (!document?.documentElement || !script) return;
  const element = Object.assign(document.createElement('script'), { textContent: script });
  document.documentElement.append(element);
  element.remove();
}

function navigationTypeOf({ navigationType, sourceElement }: NavigateEvent): LoadRequest['navigationType'] {
  if (navigationType === 'traverse') return 'backforward';
  if (navigationType === 'reload') return 'reload';
  if (!sourceElement) return 'other';
  return sourceElement.matches('a, area') ? 'click' : 'formsubmit';
}

function keepNewWindowsInside(page: Page) {
  page.open = (url = '') => (page.location.assign(url), null);
  page.addEventListener('click', ({ target }) =>
    (target as Element).closest?.('a[target=_blank]')?.removeAttribute('target'),
  );
}

/** A failed load is indistinguishable from a cross-origin page, so this probes the server. */
const isReachable = (url: string) =>
  withTimeout((signal) => fetch(url, { method: 'HEAD', redirect: 'manual', signal })).then(
    () => true,
    () => false,
  );

/** Loads `url` and reports to the latest props until the returned function is called. */
export function loadInFrame(frame: HTMLIFrameElement, url: string, props: () => WebViewProps) {
  const listeners = new AbortController();
  const { signal } = listeners;
  const prepared = new WeakSet<Document>();
  let isFirstLoad = true;
  let requested = url;
  let shown: string | undefined;

  function shouldStart(target: string, isTopFrame: boolean, navigationType: LoadRequest['navigationType']) {
    const isFirst = isFirstLoad && isTopFrame && navigationType === 'other';
    const request = { url: target, isTopFrame, navigationType, isFirstLoad: isFirst };
    const isAllowed = props().onShouldStartLoad?.(request) ?? true;
    if (isAllowed && isTopFrame) requested = target;
    return isAllowed;
  }

  function receive(data: unknown, origin: string) {
    if (!signal.aborted) props().onMessage?.({ data: String(data), origin, isFirstLoad });
  }

  /** The local backend's pages call this before their own scripts; any other document gets it once it has loaded. */
  function prepare(page: Page) {
    if (prepared.has(page.document)) return;
    prepared.add(page.document);
    const isTopFrame = page === frame.contentWindow;
    const { href, origin } = page.location;
    const [load] = page.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];

    // A browser shows a redirect only after following it, so refusing one means going back.
    const isRedirected = isTopFrame && href !== new URL(requested).href;
    if (isRedirected && !shouldStart(href, true, 'other')) {
      requested = shown ?? 'about:blank';
      page.stop();
      page.location.replace(requested);
      return;
    }

    Object.assign(page, { ReactNativeWebView: { postMessage: (data: unknown) => receive(data, origin) } });
    keepNewWindowsInside(page);
    page.navigation?.addEventListener('navigate', (event) => {
      const { sameDocument, url: target } = event.destination;
      if (!sameDocument && !shouldStart(target, isTopFrame, navigationTypeOf(event))) event.preventDefault();
    });

    if (isTopFrame) {
      shown = href;
      // In a real web view the page is its own parent.
      Object.assign(page, { parent: page });
      runScript(page.document, props().scriptBeforeContent);
      const code = load?.responseStatus ?? 0;
      if (code >= 400) props().onError?.({ code, description: 'The server responded with an error' });
    } else if (props().injectsIntoSubFrames) {
      page.addEventListener('load', () => runScript(page.document, props().scriptAfterLoad));
    }
  }

  async function endLoad() {
    const document = frame.contentDocument;
    if (document?.URL === 'about:blank') return;
    if (document) {
      prepare(frame.contentWindow as Page);
      runScript(document, props().scriptAfterLoad);
    } else if (originOf(requested) === location.origin) {
      const hasFailed = !(await isReachable(requested));
      if (signal.aborted) return;
      if (hasFailed) props().onError?.(unreachable);
    }
    isFirstLoad = false;
    props().onLoadEnd?.(document?.URL ?? requested);
  }

  if (!isWebUrl(url) || !URL.canParse(url)) {
    props().onError?.(unsupportedUrl);
  } else if (network.get()?.isConnected === false) {
    props().onError?.(unreachable);
    props().onLoadEnd?.(url);
  } else {
    frame.addEventListener('load', endLoad, { signal });
    // A page of another origin can't reach `prepare`, and posts to the app's window instead.
    window.addEventListener(
      'message',
      ({ source, data, origin }) => {
        if (source === frame.contentWindow && data?.webViewMessage) receive(data.webViewMessage, origin);
      },
      { signal },
    );
    Object.assign(frame, { prepare, src: url });
  }
  return () => listeners.abort();
}
