import { AppLogger } from '@/platform/log';
import type { KeyValueStore } from '@/platform/storage/types';

type Bag = Record<string, unknown>;
type Migration = (state: Bag) => Bag;

/** Changes what earlier versions stored; each runs for a state older than its number. */
const migrations: [log: string, migrate: Migration][] = [
  [
    'Running version 0 migration (Debug functionality)',
    (state) => ({ ...state, app: { ...(state.app as Bag), debug: { enabled: false } } }),
  ],
  [
    'Running version 1 migration (Debug image functionality)',
    (state) => ({
      ...state,
      app: {
        ...(state.app as Bag),
        debug: { enabled: false, image: { maxWidth: 4000, maxHeight: 4000, quality: 0.3 } },
      },
    }),
  ],
];
const version = migrations.length - 1;
const key = 'root';

const isBag = (value: unknown): value is Bag =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The stored state, brought up to date; nothing when there is none or it can't be read. */
export function readState(store: KeyValueStore): Bag | undefined {
  try {
    const text = store.getString(key);
    if (!text) return undefined;
    const stored = JSON.parse(text) as { version?: number; state: Bag };
    if (!isBag(stored.state) || !Object.values(stored.state).every(isBag)) throw new Error('not a state');
    return migrations.slice((stored.version ?? -1) + 1).reduce((state, [log, migrate]) => {
      AppLogger.info(log);
      return migrate(state);
    }, stored.state);
  } catch (error) {
    // The text holds personal data: only the kind of error may be logged.
    AppLogger.error('Dropped the stored state, which could not be read:', (error as Error).name);
    store.delete(key);
    return undefined;
  }
}

/** Families of answers that never reach the phone's storage, by the start of their endpoint's name. */
const neverStored =
  /^(getCertificates|getAppointmentsRedirect|getProducts|getProductInfo|getRequiredFields|getLocations|getAvailabilities|getTimeslots|createAppointment|getReportConfiguration)/;

/** Room for cached answers: with more, writing the state would cost the screen a frame. */
const answersLimit = 800_000;

type Answer = { status: string; fulfilledTimeStamp?: number };
type Answers = Record<string, Answer | undefined>;

/** An unchanged value keeps its text, so that only what changed is written out anew. */
const texts = new WeakMap<object, string>();
function toText(value: object, stored = value) {
  const known = texts.get(value);
  if (known !== undefined) return known;
  const text = JSON.stringify(stored);
  texts.set(value, text);
  return text;
}

/** The last good answers of the request cache, also where a newer one is on its way or has failed. */
function answersToText(answers: Answers) {
  let room = answersLimit;
  const kept = new Map<string, string>();
  const newestFirst = Object.entries(answers)
    .filter(([name, answer]) => answer?.fulfilledTimeStamp && !neverStored.test(name))
    .sort(([, a], [, b]) => b!.fulfilledTimeStamp! - a!.fulfilledTimeStamp!);
  for (const [name, answer] of newestFirst) {
    const text = toText(answer!, { ...answer, status: 'fulfilled', error: undefined });
    if (text.length > room) continue;
    room -= text.length;
    kept.set(name, `${JSON.stringify(name)}:${text}`);
  }
  // Lists of several pages read them in the order in which they were first asked for.
  return `{${Object.keys(answers)
    .flatMap((name) => kept.get(name) ?? [])
    .join()}}`;
}

export const stateToText = ({ api, ...sections }: Bag & { api: { queries: Answers } }) => {
  const parts = Object.entries(sections).map(([name, section]) => `"${name}":${toText(section as object)}`);
  return `{"version":${version},"state":{${[...parts, `"api":{"queries":${answersToText(api.queries)}}`].join()}}}`;
};

export function writeState(store: KeyValueStore, state: Parameters<typeof stateToText>[0]) {
  try {
    store.set(key, stateToText(state));
  } catch (error) {
    AppLogger.error('Could not write the state:', (error as Error).name);
  }
}
