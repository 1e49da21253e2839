import { translate } from '@/i18n';
import type { LoadRequest } from '@/platform/webView/types';
import type { PdfParams, WebviewParams } from '@/routes/params/webview';

import { isFrameUrl, isHttpUrl, mayOpenOutside } from '../urls';
import { DEFAULT_PDF_TITLE, type ShownPage } from './shownPage';
import {
  urlMatchesCvtWebview,
  urlMatchesEbox,
  urlMatchesErrorPage,
  urlMatchesPdf,
  urlMatchesWebview,
  urlShouldBeIgnored,
} from './urlMatchers';

/** Every decision but "load" refuses the load. */
export type NavigationDecision =
  | { kind: 'load' | 'ignore' }
  | { kind: 'openPdf'; params: PdfParams }
  | { kind: 'openEbox'; id?: string }
  | { kind: 'pushPage'; params: WebviewParams }
  | { kind: 'openOutside'; url: string }
  | { kind: 'fail'; error: unknown };

const withoutQuery = (url: string) => decodeURI(url.split(/[?#]/)[0] ?? '');

/** What to do with a load that the page is about to start, in any of its frames. */
export function decideNavigation(request: LoadRequest, page: ShownPage): NavigationDecision {
  if (urlShouldBeIgnored(request.url)) return { kind: 'ignore' };
  try {
    return decide(request, page);
  } catch (error) {
    // The message of a URL error repeats the URL, token included.
    return { kind: 'fail', error: (error as Error).name };
  }
}

function decide(request: LoadRequest, page: ShownPage): NavigationDecision {
  const { url, isFirstLoad, isTopFrame } = request;
  const parsed = new URL(url);

  if (urlMatchesPdf(url)) {
    const title = page.fileNames[url] || page.metaTitle || page.title || DEFAULT_PDF_TITLE;
    const walletDir = url.includes('certificate/download') ? 'certificates' : 'documents';
    return { kind: 'openPdf', params: { url, title, walletDir, isOwnDownload: true } };
  }
  if (urlMatchesEbox(url)) {
    const ids = parsed.searchParams.getAll('id');
    return { kind: 'openEbox', id: ids.length === 1 ? ids[0] : undefined };
  }
  if (urlMatchesErrorPage(url)) return { kind: 'fail', error: new Error('Opened CVT web error page') };
  if (isFirstLoad && isHttpUrl(url)) return { kind: 'load' };
  // A video, a map or a cookie banner is part of the page. Only iOS asks about it.
  if (!isTopFrame && isFrameUrl(url)) return { kind: 'load' };
  if (urlMatchesWebview(url, page)) return decideInsideApp(request, page);
  return mayOpenOutside(parsed) ? { kind: 'openOutside', url: parsed.href } : { kind: 'ignore' };
}

function decideInsideApp({ url, navigationType }: LoadRequest, page: ShownPage): NavigationDecision {
  const isOtherPage = withoutQuery(url) !== withoutQuery(page.url);
  const isFollowedLink = navigationType === 'click' || navigationType === 'other';
  if (!isOtherPage || !(isFollowedLink || urlMatchesCvtWebview(url))) return { kind: 'load' };
  const backLabel = page.title || page.pageTitle || translate('common:general.back.title');
  return { kind: 'pushPage', params: { url, type: page.type, backLabel } };
}
