import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { PdfViewProps } from './types';

type Props = Pick<PdfViewProps, 'onError' | 'onPressLink'> & { page: PDFPageProxy };
type Link = { url: string; rect: [number, number, number, number] };

async function readContent(page: PDFPageProxy) {
  const [{ items }, annotations] = await Promise.all([page.getTextContent(), page.getAnnotations()]);
  return {
    text: items.map((item) => ('str' in item ? item.str : '')).join(' '),
    links: annotations.filter(({ url }) => url) as Link[],
  };
}

/** A link's position, as fractions of the page's size. */
function placeOf({ rect: [left, bottom, right, top] }: Link, page: PDFPageProxy) {
  const viewport = page.getViewport({ scale: 1 });
  const [x1, y1] = viewport.convertToViewportPoint(left, top);
  const [x2, y2] = viewport.convertToViewportPoint(right, bottom);
  const percent = (length: number, whole: number) => `${(100 * Math.abs(length)) / whole}%`;
  return {
    left: percent(Math.min(x1, x2), viewport.width),
    top: percent(Math.min(y1, y2), viewport.height),
    width: percent(x2 - x1, viewport.width),
    height: percent(y2 - y1, viewport.height),
  };
}

/** One page in the browser. It is rendered only near the viewport, so a long document fits in memory. */
export function CanvasPage({ page, onError, onPressLink }: Props) {
  const canvasRef = useRef<HTMLCanvasElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [content, setContent] = useState<{ text: string; links: Link[] }>();
  const reportError = useEffectEvent(onError);
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    const options = { scrollMargin: '100%' } as IntersectionObserverInit;
    const observer = new IntersectionObserver(
      (entries) => setIsNear(entries.at(-1)!.isIntersecting),
      options,
    );
    observer.observe(canvasRef.current!);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    if (!isNear) return;
    let isCurrent = true;
    const canvas = canvasRef.current!;
    // At least double density, so that the text stays sharp when zoomed.
    const viewport = page.getViewport({
      scale: (canvas.clientWidth * Math.max(devicePixelRatio, 2)) / width,
    });
    Object.assign(canvas, { width: viewport.width, height: viewport.height });
    const task = page.render({ canvas, viewport });
    task.promise
      .then(() => readContent(page))
      .then(setContent, (error: unknown) => isCurrent && reportError(error));
    return () => {
      isCurrent = false;
      task.cancel();
      canvas.width = 0;
    };
  }, [isNear, page, width]);

  return (
    <div style={{ position: 'relative', flex: 'none', aspectRatio: width / height, background: 'white' }}>
      {/* Screen readers read a canvas's children. */}
      <canvas ref={canvasRef} style={{ position: 'absolute', width: '100%', height: '100%' }}>
        <p>{content?.text}</p>
      </canvas>
      {content?.links.map((link, index) => (
        <a
          key={index}
          href={link.url}
          aria-label={link.url}
          onClick={(event) => {
            event.preventDefault();
            onPressLink(link.url);
          }}
          style={{ position: 'absolute', ...placeOf(link, page) }}
        />
      ))}
    </div>
  );
}
