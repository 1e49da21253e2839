import type * as Pdfjs from 'pdfjs-dist';

/** Where scripts/copy-pdfjs.js puts the library. */
const folder = '/pdfjs/';

/** Parses a PDF in the library's worker, which ends when `signal` aborts. For the browser only. */
export async function openDocument(bytes: Uint8Array, signal: AbortSignal) {
  const pdfjs: typeof Pdfjs = await import(/* @metro-ignore */ `${folder}pdf.min.mjs`);
  signal.throwIfAborted();
  pdfjs.GlobalWorkerOptions.workerSrc = `${folder}pdf.worker.min.mjs`;
  const task = pdfjs.getDocument({
    // The buffer is transferred to the worker.
    data: bytes.slice(),
    useSystemFonts: false,
    standardFontDataUrl: `${folder}standard_fonts/`,
    wasmUrl: `${folder}wasm/`,
  });
  signal.addEventListener('abort', () => void task.destroy());
  const document = await task.promise;
  return Promise.all(Array.from({ length: document.numPages }, (_, index) => document.getPage(index + 1)));
}
