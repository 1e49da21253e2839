import type { SharedFile } from '../incomingShare/types';
import type { NotificationContent } from '../notifications/types';
import type { PushMessage } from '../push/types';

/** What opens the app. */
export type Start = {
  link?: string;
  push?: PushMessage;
  notification?: NotificationContent;
  share?: SharedFile;
};

const key = 'phone.start';
/** A restart this soon after the start belongs to it: the app has just fetched its configuration. */
const startingTime = 10_000;

type StoredStart = Start & { isRepeated?: boolean };
const read = (): StoredStart => JSON.parse(sessionStorage.getItem(key) ?? '{}');
const write = (start: StoredStart) => sessionStorage.setItem(key, JSON.stringify(start));

const { isRepeated } = read();
const given: Start = {};

export const startWith = (start: Start) => write(start);

/** Used up by the first page load that asks; within that load the answer stays the same. */
export function startedWith<Part extends keyof Start>(part: Part): Start[Part] {
  if (!(part in given)) {
    const { [part]: content, ...rest } = read();
    given[part] = content;
    write(rest);
  }
  return given[part];
}

/** Lets the restart of a fresh start open the app with the same things, but only once. */
export function keepStartOverRestart() {
  if (isRepeated || performance.now() > startingTime) return;
  write({ ...given, ...read(), isRepeated: true });
}
