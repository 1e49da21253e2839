import type { MessageType } from '@/shared/enums';

import type { CitizenName } from './world/citizens.ts';
import type { TenantId } from './world/tenants.ts';

/** The world that the backend describes. What the app does (connect a library, say) changes it too. */
export type Settings = {
  /** Who signs in, unless the sign-in page is told otherwise. */
  citizen: CitizenName;
  /** The tenant whose record the app gets; without it, the one the app asks for. */
  tenant?: TenantId;
  /** Remote feature flags by key; a flag that isn't here isn't delivered. */
  flags: Record<string, unknown>;
  /** The tenant's messages that are in force. */
  messages: MessageType[];
  /** Seconds that an access token lasts. */
  tokenLifetime: number;
  libraryConnected: boolean;
  /** Where the tenant takes appointments and reports; without an address the app does it. */
  outsidePages: { appointments?: string; reports?: string };
  /** The status with which "GET /news" or "GET /tenant-config/{id}" fails, or an answer that makes no sense. */
  fail: Record<string, number | 'nonsense' | null>;
  /** Milliseconds that a call takes, named in the same way. */
  delay: Record<string, number | null>;
};

const atFirst: Settings = {
  citizen: 'anna',
  flags: { 'cvt-toelatingen': true, 'cvt-dienstencheques': false },
  messages: [],
  tokenLifetime: 3600,
  libraryConnected: false,
  outsidePages: {},
  fail: {},
  delay: {},
};

export let settings = structuredClone(atFirst);

export function startAfresh() {
  settings = structuredClone(atFirst);
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Records merge key by key; null takes a key away. */
function merge(target: Record<string, unknown>, changes: Record<string, unknown>) {
  for (const [key, value] of Object.entries(changes)) {
    const present = target[key];
    if (value === null) delete target[key];
    else if (isRecord(present) && isRecord(value)) merge(present, value);
    else target[key] = value;
  }
}

export const changeSettings = (changes: Partial<Settings>) => merge(settings, changes);
