import { useEffect, useEffectEvent, useState } from 'react';

import config from '@/config';
import { download, readFile } from '@/platform/files';
import { AppLogger } from '@/platform/log';
import type { PdfParams } from '@/routes/params/webview';
import { authorizedTransfer, useAppDispatch } from '@/store';

import { isPdf, type PdfDocument, sourceKind } from './documents';

/** Loads the document for the view. `read` gets it again, to save or share it. */
export function useDocument({ url, headers }: PdfParams) {
  const dispatch = useAppDispatch();
  const [bytes, setBytes] = useState<Uint8Array>();
  const [hasFailed, setHasFailed] = useState(false);

  // `fetch` adds the web views' cookies by itself, so only the backend's token needs care: the caller's may have
  // expired while the citizen was reading.
  function request(cancel?: AbortSignal) {
    if (!url.startsWith(`${config.BFA_URL}/`)) return download(url, { headers, signal: cancel });
    const given = Object.fromEntries(new Headers(headers));
    return dispatch(
      authorizedTransfer(
        ({ headers: current, signal }) => download(url, { headers: { ...given, ...current }, signal }),
        cancel,
      ),
    );
  }

  async function read(cancel?: AbortSignal): Promise<PdfDocument> {
    if (sourceKind(url) !== 'remote') return { bytes: await readFile(url) };
    const { bytes, headers } = await request(cancel);
    // After the web application's session has expired, a download gives one of its pages.
    if (!isPdf(bytes)) throw new Error('The response is not a PDF');
    return { bytes, contentDisposition: headers.get('content-disposition') };
  }

  function fail() {
    // No details: they can hold the URL.
    AppLogger.error('Could not load a PDF from a source of the kind', sourceKind(url));
    setHasFailed(true);
  }

  const load = useEffectEvent((signal: AbortSignal) =>
    read(signal).then(
      (document) => setBytes(document.bytes),
      () => signal.aborted || fail(),
    ),
  );
  useEffect(() => {
    const controller = new AbortController();
    void load(controller.signal);
    return () => controller.abort();
  }, []);

  return { bytes, hasFailed, read, fail };
}
