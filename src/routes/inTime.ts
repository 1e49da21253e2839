/** An answer that the citizen waits for; after ten seconds it counts as none. */
export function inTime<Answer>(answer: Promise<Answer>) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, 10_000, undefined);
  });
  return Promise.race([answer, limit]).finally(() => clearTimeout(timer));
}
