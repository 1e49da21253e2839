import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';

import { CanvasPage } from './CanvasPage';
import { openDocument } from './openDocument';
import type { PdfViewProps } from './types';

export function PdfView({ bytes, spacing, onLoad, onError, onPressLink, style, testID }: PdfViewProps) {
  const [opened, setOpened] = useState<{ bytes: Uint8Array; pages: PDFPageProxy[] }>();
  const reportLoad = useEffectEvent(onLoad);
  const reportError = useEffectEvent(onError);

  useEffect(() => {
    const controller = new AbortController();
    const { signal } = controller;
    openDocument(bytes, signal).then(
      (pages) => {
        if (signal.aborted) return;
        setOpened({ bytes, pages });
        reportLoad(pages.length, '');
      },
      (error: unknown) => signal.aborted || reportError(error),
    );
    return () => controller.abort();
  }, [bytes]);

  return (
    <ScrollView tabIndex={0} style={style} contentContainerStyle={{ gap: spacing }} testID={testID}>
      {opened?.bytes === bytes &&
        opened.pages.map((page) => (
          <CanvasPage key={page.pageNumber} page={page} onError={onError} onPressLink={onPressLink} />
        ))}
    </ScrollView>
  );
}
