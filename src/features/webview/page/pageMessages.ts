import * as v from 'valibot';

import config from '@/config';
import { translate } from '@/i18n';
import type { PageMessage } from '@/platform/webView/types';
import type { PdfParams, WebviewServiceRequestParams } from '@/routes/params/webview';
import type { ServiceRequest } from '@/shared/records/webview';
import { lenient, optionalText } from '@/shared/responseSchema';

import { DEFAULT_PDF_TITLE, type PageDetails, type ShownPage } from './shownPage';
import { isFormOrigin, urlMatchesPdf } from './urlMatchers';

const anything = v.optional(v.unknown());

const webPageMessage = v.object({
  pageTitle: optionalText,
  pageTitleMeta: optionalText,
  childParentTitle: optionalText,
  dataFileName: optionalText,
  href: optionalText,
  originalHref: optionalText,
  filetype: optionalText,
  filename: optionalText,
  pageLoaded: anything,
  hasData: anything,
  type: optionalText,
  servicePoints: lenient(
    v.object({ defaults: anything, contextual: lenient(v.array(v.object({ contactGroupId: anything }))) }),
  ),
  embed: lenient(
    v.looseObject({ _links: lenient(v.record(v.string(), lenient(v.object({ href: optionalText })))) }),
  ),
  embedState: lenient(v.looseObject({})),
  action: optionalText,
});

export type WebPageMessage = v.InferOutput<typeof webPageMessage>;

export type PageEffect =
  | { kind: 'remember'; details: Partial<PageDetails> }
  | { kind: 'loaded' | 'hasData' | 'askFileNames' | 'openContact' | 'goBack' }
  | { kind: 'setBackLabel'; backLabel: string }
  | { kind: 'openPdf'; params: PdfParams }
  | { kind: 'openForm'; params: WebviewServiceRequestParams }
  | { kind: 'log'; line: string };

/** Parses a message from the page into actions, in order. Throws on invalid JSON. */
export function readPageMessage({ data, origin }: Pick<PageMessage, 'data' | 'origin'>, page: ShownPage) {
  const parsed = v.safeParse(webPageMessage, data ? JSON.parse(data) : undefined);
  if (!parsed.success) return [];
  const message = parsed.output;
  const isFromWebApplication = origin === new URL(config.WEB_URL).origin;
  return [
    reportedDetails(message, page),
    // The government's forms, which also issue certificates, have hosts of their own.
    capturedDownload(message, isFromWebApplication || isFormOrigin(origin)),
    loadState(message, page),
    parentTitle(message, page),
    contactRequest(message),
    // The app requests a form with the citizen's token, so no other site may trigger this.
    isFromWebApplication ? formRequest(message) : [],
    page.type === 'service-request' ? formProgress(message) : [],
  ].flat();
}

function reportedDetails(message: WebPageMessage, { fileNames }: ShownPage): PageEffect[] {
  const { pageTitle, pageTitleMeta, dataFileName, href } = message;
  const details: Partial<PageDetails> = {};
  if (pageTitle) details.pageTitle = pageTitle;
  if (pageTitleMeta) details.metaTitle = pageTitleMeta;
  if (dataFileName && href) details.fileNames = { ...fileNames, [href]: dataFileName };
  return Object.keys(details).length > 0 ? [{ kind: 'remember', details }] : [];
}

function capturedDownload(message: WebPageMessage, isOwnDownload: boolean): PageEffect[] {
  const { href, filetype, filename, originalHref = '' } = message;
  // Any other URL could point the viewer at one of the phone's own files.
  if (!href?.startsWith('data:application/pdf;base64,')) return [];
  if (filetype !== 'application/pdf' || urlMatchesPdf(originalHref)) return [];
  const title = filename || DEFAULT_PDF_TITLE;
  return [{ kind: 'openPdf', params: { url: href, title, walletDir: 'certificates', isOwnDownload } }];
}

function loadState({ pageLoaded, hasData }: WebPageMessage, { url }: ShownPage) {
  const effects: PageEffect[] = [];
  if (pageLoaded) effects.push({ kind: 'loaded' });
  if (pageLoaded && url.includes('vaccinatie-certificaten')) effects.push({ kind: 'askFileNames' });
  if (hasData) effects.push({ kind: 'hasData' });
  return effects;
}

function parentTitle({ childParentTitle }: WebPageMessage, { backLabel }: ShownPage): PageEffect[] {
  const hasOwnLabel = !!backLabel && backLabel !== translate('common:general.back.title');
  return childParentTitle && !hasOwnLabel ? [{ kind: 'setBackLabel', backLabel: childParentTitle }] : [];
}

function contactRequest({ type, servicePoints }: WebPageMessage): PageEffect[] {
  if (type !== 'contact') return [];
  if (servicePoints?.contextual) {
    const group = String(servicePoints.contextual[0]?.contactGroupId);
    return [{ kind: 'log', line: `contextual servicePoint found. Redirect missing for: ${group}` }];
  }
  return servicePoints?.defaults ? [{ kind: 'openContact' }] : [];
}

function formRequest({ type, embed, embedState }: WebPageMessage): PageEffect[] {
  if (type !== 'cvt-open-embed' || !embed) return [];
  const links = Object.entries(embed._links ?? {}).map(([name, link]) => [name, link?.href]);
  const serviceRequest: ServiceRequest = { ...embed, links: Object.fromEntries(links) };
  return [{ kind: 'openForm', params: { serviceRequest, embedState } }];
}

function formProgress({ action }: WebPageMessage): PageEffect[] {
  if (action === 'FORM_INITIALIZED' || action === 'WINDOW_RESIZED') return [{ kind: 'loaded' }];
  return action === 'FORM_FINISHED' ? [{ kind: 'goBack' }] : [];
}
