const TIME_LIMIT = 120_000;

/**
 * Fetches a document into memory, to be written, shared or shown. Rejects on any status but 200, after 120 seconds,
 * and when `signal` aborts.
 */
export async function download(
  url: string,
  { headers, signal }: { headers?: Record<string, string>; signal?: AbortSignal } = {},
) {
  const request = new AbortController();
  const abort = () => request.abort();
  const timer = setTimeout(abort, TIME_LIMIT);
  signal?.addEventListener('abort', abort);
  if (signal?.aborted) abort();
  try {
    const response = await fetch(url, { headers, signal: request.signal });
    if (response.status !== 200) throw new Error(`The download failed with status ${response.status}`);
    return { bytes: new Uint8Array(await response.arrayBuffer()), headers: response.headers };
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}
