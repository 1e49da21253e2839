import { TRANSFER_TIMEOUT, withTimeout } from '../timeout';

/**
 * Fetches a document into memory, to be written, shared or shown. Rejects on any status but 200, after 120 seconds,
 * and when `signal` aborts.
 */
export const download = (
  url: string,
  { headers, signal: cancel }: { headers?: Record<string, string>; signal?: AbortSignal } = {},
) =>
  withTimeout(
    async (signal) => {
      const response = await fetch(url, { headers, signal });
      if (response.status !== 200) throw new Error(`The download failed with status ${response.status}`);
      return { bytes: new Uint8Array(await response.arrayBuffer()), headers: response.headers };
    },
    TRANSFER_TIMEOUT,
    cancel,
  );
