import type { WebviewParams } from '@/routes/params/webview';

/** What the page has reported about itself. */
export type PageDetails = {
  pageTitle?: string;
  metaTitle?: string;
  /** By the URL of the download link. */
  fileNames: Record<string, string>;
};

/** The page in the host. `url` is the prepared URL. */
export type ShownPage = WebviewParams & PageDetails;

export const DEFAULT_PDF_TITLE = 'document.pdf';
