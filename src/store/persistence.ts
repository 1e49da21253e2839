import { isRecord } from '@/config';
import { AppLogger } from '@/platform/log';
import type { KeyValueStore } from '@/platform/storage/types';

import { definitionOf } from './api';

type Bag = Record<string, unknown>;
type Migration = (state: Bag) => Bag;

/** Migrations of the stored state. Each runs when the stored version is lower than its index. */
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

/** Each slice and each cached response has a key of its own, so that a change rewrites only that part. */
const slicePrefix = 'slice/';
const queryPrefix = 'query/';
/** Holds the version and the order of the cached responses. */
const indexKey = 'index';
/** Earlier versions stored the whole state under this key. It is read until a write has replaced it. */
const legacyKey = 'root';

const isPartKey = (key: string) =>
  key === indexKey || key.startsWith(slicePrefix) || key.startsWith(queryPrefix);

type Stored = { version?: number; state?: unknown };
type Index = { version: number; queries: string[] };

/** Assembles the state from its stored parts. A damaged part is left out; the next write replaces it. */
function readStored(store: KeyValueStore): Stored | undefined {
  function read(key: string): unknown {
    try {
      return JSON.parse(store.getString(key) ?? 'null') ?? undefined;
    } catch (error) {
      // The key and the error message may quote personal data: log only the error's name.
      AppLogger.error('Left out a part of the stored state, which could not be read:', (error as Error).name);
      return undefined;
    }
  }
  if (store.contains(legacyKey)) return read(legacyKey) as Stored | undefined;
  if (!store.contains(indexKey)) return undefined;
  const index: Index = { version, queries: [], ...(read(indexKey) as Partial<Index> | undefined) };
  const slices = store
    .keys()
    .filter((key) => key.startsWith(slicePrefix))
    .map((key) => [key.slice(slicePrefix.length), read(key)] as const);
  // An interrupted write can leave the index with names whose response is already deleted.
  const queries = index.queries
    .map((name) => [name, read(queryPrefix + name)] as const)
    .filter(([, query]) => query);
  return {
    version: index.version,
    state: { ...Object.fromEntries(slices), api: { queries: Object.fromEntries(queries) } },
  };
}

/** The stored state after migrations; undefined when there is none. */
export function readState(store: KeyValueStore): Bag | undefined {
  const stored = readStored(store);
  if (!isRecord(stored?.state)) return undefined;
  return migrations.slice((stored.version ?? -1) + 1).reduce((state, [log, migrate]) => {
    AppLogger.info(log);
    return migrate(state);
  }, stored.state);
}

/** The most characters of cached responses to store: all of them are parsed at every start. */
const queriesLimit = 800_000;

/** A paged list is rewritten with every page that it gains, which would stall the scrolling of a long one. */
const pagesLimit = 5;

function withFirstPages(data: unknown) {
  if (!isRecord(data) || !Array.isArray(data.pages) || !Array.isArray(data.pageParams)) return data;
  return { pages: data.pages.slice(0, pagesLimit), pageParams: data.pageParams.slice(0, pagesLimit) };
}

type Query = {
  status: string;
  data?: unknown;
  endpointName?: string;
  fulfilledTimeStamp?: number;
  lifetime?: number;
};
type Queries = Record<string, Query | undefined>;
type Cache = { queries: Queries; provided?: { keys: Record<string, unknown> } };
type State = Bag & { api: Cache };

/** The state is immutable, so an object that was serialised before needn't be serialised again. */
const texts = new WeakMap<object, string>();
function toText(value: object, stored = value) {
  const known = texts.get(value);
  if (known !== undefined) return known;
  const text = JSON.stringify(stored);
  texts.set(value, text);
  return text;
}

/** Only the last successful response is stored, so a refetch that is pending or has failed changes nothing. */
const asFulfilled = {
  status: 'fulfilled',
  error: undefined,
  requestId: undefined,
  startedTimeStamp: undefined,
};

/** The newest responses that fit the limit, serialised, by cache key. */
function queriesToStore({ queries, provided }: Cache) {
  let room = queriesLimit;
  const kept = new Map<string, string>();
  const newestFirst = Object.entries(queries)
    .filter(([, query]) => query?.fulfilledTimeStamp)
    .sort(([, a], [, b]) => b!.fulfilledTimeStamp! - a!.fulfilledTimeStamp!);
  for (const [name, query] of newestFirst) {
    const { keepUnusedDataFor, extraOptions } = definitionOf(query!.endpointName);
    // A restored response keeps its stored lifetime while its endpoint isn't loaded.
    const lifetime = keepUnusedDataFor ?? query!.lifetime;
    // With a lifetime of 0 it would have expired by the next start.
    if (lifetime === 0 || extraOptions?.isStored === false) continue;
    const data = withFirstPages(query!.data);
    const text = toText(query!, {
      ...query,
      ...asFulfilled,
      data,
      lifetime,
      tags: provided?.keys[name],
    } as Query);
    if (text.length > room) continue;
    room -= text.length;
    kept.set(name, text);
  }
  return kept;
}

/** What the storage should hold for this state, by storage key, in the order of writing. */
function toParts({ api, ...slices }: State) {
  const parts = new Map<string, string>();
  for (const [name, slice] of Object.entries(slices)) parts.set(slicePrefix + name, toText(slice as object));
  const kept = queriesToStore(api);
  for (const [name, text] of kept) parts.set(queryPrefix + name, text);
  // Paged lists read their pages in the order in which they were first requested.
  const queries = Object.keys(api.queries).filter((name) => kept.has(name));
  return parts.set(indexKey, JSON.stringify({ version, queries }));
}

/** Returns a function that saves a state by writing only the parts that differ from what is stored. */
export function createStateWriter(store: KeyValueStore) {
  const storedParts = () =>
    new Map(
      store
        .keys()
        .filter(isPartKey)
        .map((key) => [key, store.getString(key)]),
    );
  let written: Map<string, string | undefined> | undefined;

  return (state: State) => {
    try {
      const before = written ?? storedParts();
      const parts = toParts(state);
      // Deleting comes first: an interrupted write must not leave one citizen's responses in another's session.
      for (const key of before.keys()) if (!parts.has(key)) store.delete(key);
      for (const [key, text] of parts) if (text !== before.get(key)) store.set(key, text);
      if (store.contains(legacyKey)) store.delete(legacyKey);
      written = parts;
    } catch (error) {
      written = undefined;
      AppLogger.error('Could not write the state:', (error as Error).name);
    }
  };
}
