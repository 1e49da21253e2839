export const REQUEST_TIMEOUT = 30_000;
/** For uploads and downloads. */
export const TRANSFER_TIMEOUT = 120_000;
/** For sending so many bytes over a weak connection, of 20 kB a second. */
export const uploadTimeout = (bytes: number) => TRANSFER_TIMEOUT + bytes / 20;

export class TimeoutError extends Error {
  override name = 'TimeoutError';
}

/**
 * Rejects with a `TimeoutError` when `run` takes too long, and aborts the signal it was given. Read the response's
 * body inside `run`: a body can stall too. `cancel` aborts that signal earlier.
 */
export function withTimeout<Result>(
  run: (signal: AbortSignal) => Promise<Result>,
  milliseconds = REQUEST_TIMEOUT,
  cancel?: AbortSignal,
): Promise<Result> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  if (cancel?.aborted) abort();
  cancel?.addEventListener('abort', abort);

  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new TimeoutError(`No response within ${milliseconds / 1000} seconds`));
      abort();
    }, milliseconds);
  });
  return Promise.race([timeout, (async () => run(controller.signal))()]).finally(() => {
    clearTimeout(timer);
    cancel?.removeEventListener('abort', abort);
  });
}
