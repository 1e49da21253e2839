import { useEffect, useRef } from 'react';

import { useToast } from '@/components';
import { translate } from '@/i18n';
import { download, fileNameOf } from '@/platform/files';
import { shareFiles } from '@/platform/share';
import { useAppNavigation } from '@/routes/navigation';
import { decodeOrKeep } from '@/shared/decodeOrKeep';

import { WebviewLogger } from './logger';
import { DEFAULT_NAME, rawNameInHeader } from './pdf/fileNames';

/** What Android says when a web view downloads a file, which it does by itself. */
export const downloadTexts = () => ({
  downloadingMessage: translate('download.started'),
  lackPermissionToDownloadMessage: translate('download.noPermission'),
});

async function shareDownload(url: string, signal: AbortSignal, isInView: () => boolean) {
  const { bytes, headers } = await download(url, { signal });
  const name =
    rawNameInHeader(headers.get('content-disposition') ?? '') ||
    decodeOrKeep(fileNameOf(new URL(url).pathname)) ||
    DEFAULT_NAME;
  const type = headers.get('content-type') ?? 'application/octet-stream';
  if (isInView()) await shareFiles([{ name, type, content: bytes }]);
}

/** The props of a web view whose page offers files. An iPhone shares them, which includes saving. */
export function useDownloads() {
  const toast = useToast();
  const { isFocused } = useAppNavigation();
  const running = useRef<AbortController>(null);
  useEffect(() => () => running.current?.abort(), []);

  function onDownload(url: string) {
    if (running.current) return;
    const { signal } = (running.current = new AbortController());
    toast.show(translate('download.started'));
    shareDownload(url, signal, isFocused)
      .catch((error: Error) => {
        if (signal.aborted) return;
        // The message may hold the URL, with a token.
        WebviewLogger.error('Could not download a file:', error.name);
        toast.show(translate('unexpectedError.subTitle'), { type: 'error' });
      })
      .finally(() => (running.current = null));
  }

  return { ...downloadTexts(), onDownload };
}
