import type { SharedFile } from '../incomingShare/types';
import type { NotificationContent } from '../notifications/types';
import type { PushMessage } from '../push/types';
import type { ChosenQuickAction } from '../quickActions/types';

/** What launched the app. */
export type Start = {
  link?: string;
  push?: PushMessage;
  notification?: NotificationContent;
  share?: SharedFile;
  quickAction?: ChosenQuickAction;
};

const key = 'phone.start';
/** A restart within this time is part of the launch: it applies a newly fetched configuration. */
const startingTime = 10_000;

type StoredStart = Start & { isRepeated?: boolean };
const read = (): StoredStart => JSON.parse(sessionStorage.getItem(key) ?? '{}');
const write = (start: StoredStart) => sessionStorage.setItem(key, JSON.stringify(start));

const { isRepeated } = read();
const given: Start = {};

export const startWith = (start: Start) => write(start);

/** Consumed by the first page load that reads it; later calls in that load return the same value. */
export function startedWith<Part extends keyof Start>(part: Part): Start[Part] {
  if (!(part in given)) {
    const { [part]: content, ...rest } = read();
    given[part] = content;
    write(rest);
  }
  return given[part];
}

/** Preserves the launch intent across one early restart. */
export function keepStartOverRestart() {
  if (isRepeated || performance.now() > startingTime) return;
  write({ ...given, ...read(), isRepeated: true });
}
