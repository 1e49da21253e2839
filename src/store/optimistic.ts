/** `patches` is empty when the response to change hadn't loaded. */
type Shown = { undo: () => void; patches?: unknown[] }[];
type Change = { show: () => Shown; shown: Shown };

const idle = () => ({
  /** Oldest first. A confirmed one stays until none is under way: undoing an older one undoes it too. */
  changes: [] as Change[],
  /** Settles when no change is under way. */
  settled: Promise.resolve() as Promise<unknown>,
});
const subjects = { notifications: idle(), ebox: idle(), library: idle() };

/** What a change is about. A query whose response shows it names it in its `extraOptions`. */
export type Subject = keyof typeof subjects;

/**
 * Shows a change before the backend has confirmed it, and takes it back when the request fails. Reads of the same
 * subject wait for it (`readSettled`), so no older response undoes it, and it is taken back from the data it was made in.
 */
export function showAtOnce(name: Subject, request: PromiseLike<unknown>, show: () => Shown) {
  const subject = subjects[name];
  const change = { show, shown: show() };
  subject.changes.push(change);
  const outcome = request.then(undefined, ({ error }: { error: { name?: string } }) => {
    // The end of a session aborts its requests. By then the data is gone, or the next citizen's.
    if (error.name !== 'AbortError') takeBack(name, change);
  });
  const settled = Promise.all([subject.settled, outcome]).then(() => {
    if (subject.settled === settled) subject.changes = [];
  });
  subject.settled = settled;
}

/** Undoes the latest change first, as each builds on the one before, and makes the others again. */
function takeBack(name: Subject, refused: Change) {
  const subject = subjects[name];
  for (const { undo, patches } of [...subject.changes].reverse().flatMap(({ shown }) => shown)) {
    // Undoing no patches would store `undefined` as the response, which the next change can't read.
    if (patches?.length !== 0) undo();
  }
  subject.changes = subject.changes.filter((change) => change !== refused);
  for (const change of subject.changes) change.shown = change.show();
}

/** Reads once no change is under way, and again if one began meanwhile: the response may be older than the change. */
export async function readSettled<Response>(name: Subject, read: () => Promise<Response>): Promise<Response> {
  const subject = subjects[name];
  const { settled } = subject;
  await settled;
  const response = await read();
  return subject.settled === settled ? response : readSettled(name, read);
}
