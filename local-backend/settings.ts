import type { MessageType } from '@/shared/enums';

import { Refusal } from './routing.ts';
import { onReset } from './state.ts';
import type { CitizenName } from './world/citizens.ts';
import type { TenantId } from './world/tenants.ts';

/** An error status, an HTML page in place of JSON, no response at all, or this literal JSON response. */
export type Failure = number | 'nonsense' | 'never' | { status?: number; body: unknown };

/** The settings of the whole backend. A feature adds its own in its route file, with `addSettings`. */
export interface Settings {
  /** Preselected on the sign-in page. */
  citizen: CitizenName;
  /** The tenant whose record the app gets; without it, the one the app asks for. */
  tenant?: TenantId;
  /** Fixes the backend's clock at this ISO date and time. */
  now?: string;
  /** Remote feature flags by key. Other flags are not returned. */
  flags: Record<string, unknown>;
  /** The tenant's active messages. */
  messages: MessageType[];
  /** The lifetime of an access token, in seconds. */
  tokenLifetime: number;
  /** By call ("GET /news/12"), by route ("GET /news/{id}"), or "*" for every /bfa call. False exempts a call. */
  fail: Record<string, Failure | false | null>;
  /** Milliseconds that a call takes, keyed like `fail`. */
  delay: Record<string, number | null>;
}

export type SettingsChange = { [Name in keyof Settings]?: Settings[Name] | null };

const defaults: Record<string, unknown> = {};
const current: Record<string, unknown> = {};

export const settings = current as unknown as Settings;

/** Registers the settings that the calling file adds to the `Settings` interface, with their default values. */
export function addSettings(values: Partial<Settings>) {
  const taken = Object.keys(values).find((name) => name in defaults);
  if (taken) throw new Error(`The setting ${taken} is defined twice`);
  Object.assign(defaults, values);
  Object.assign(current, structuredClone(values));
}

addSettings({
  citizen: 'anna',
  tenant: undefined,
  now: undefined,
  flags: { 'cvt-toelatingen': true, 'cvt-dienstencheques': false },
  messages: [],
  tokenLifetime: 3600,
  fail: {},
  delay: {},
});

const reset = (name: string) => void (current[name] = structuredClone(defaults[name]));

onReset(() => Object.keys(current).forEach(reset));

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Null resets a setting. A record is merged one level deep, where null removes a key. */
export function changeSettings(changes: SettingsChange) {
  const unknown = Object.keys(changes).filter((name) => !(name in defaults));
  if (unknown.length > 0) throw new Refusal(400, `Unknown settings: ${unknown.join(', ')}`);
  for (const [name, value] of Object.entries<unknown>(structuredClone(changes))) {
    const present = current[name];
    if (value === null || value === undefined) reset(name);
    else if (isRecord(present) && isRecord(value)) {
      const merged = Object.entries({ ...present, ...value });
      current[name] = Object.fromEntries(merged.filter(([, entry]) => entry !== null));
    } else current[name] = value;
  }
}
