/** Resolves like the promise, or to undefined after ten seconds. */
export function withLinkTimeout<Value>(promise: Promise<Value>) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, 10_000, undefined);
  });
  return Promise.race([promise, limit]).finally(() => clearTimeout(timer));
}
