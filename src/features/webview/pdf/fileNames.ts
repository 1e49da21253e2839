import { decodeOrKeep } from '@/shared/decodeOrKeep';

export const DEFAULT_NAME = 'document';

/** A file name without extension: letters, digits, hyphens and white space only, and never empty. */
export const cleanTitle = (title: string) =>
  title.replace(/[^A-Za-zÀ-ÖØ-öø-ÿ\d\s-]|pdf$/g, ' ').trim() || DEFAULT_NAME;

/** The file name in a Content-Disposition header; empty without one. */
export function rawNameInHeader(contentDisposition: string) {
  const [, , quoted, plain] =
    /filename[^;\n]*?=(?:UTF-\d['"]*)?(?:(['"])(.*?)\1|([^;\n]*))/i.exec(contentDisposition) ?? [];
  return decodeOrKeep(quoted ?? plain ?? '').trim();
}

export const nameInHeader = (contentDisposition: string) => cleanTitle(rawNameInHeader(contentDisposition));
