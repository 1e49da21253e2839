import { AppLogger } from '@/platform/log';
import type { KeyValueStore } from '@/platform/storage/types';

import { isRecord, mergeRecord, type TenantRecord } from './record';
import type { BuildSettings } from './settings';

export type TenantConfig = TenantRecord & BuildSettings;

export const STORAGE_KEYS = {
  CONFIG: 'config',
  TENANT_OVERRIDE: 'tenant_override',
  FUNCTIONAL_SERVICES_OVERRIDE: 'functional_services_override',
  CONFIG_OVERRIDE: 'config_override',
} as const;

/** Reads stored JSON of the expected type. An invalid value is deleted, so that it can't break the next start. */
function readJson<Value>(store: KeyValueStore, key: string, isValid: (value: unknown) => boolean) {
  const text = store.getString(key);
  if (!text) return undefined;
  try {
    const value: unknown = JSON.parse(text);
    if (isValid(value)) return value as Value;
  } catch {
    // Reported below, like a value of the wrong type.
  }
  store.delete(key);
  AppLogger.error('Dropped the invalid stored configuration', key);
  return undefined;
}

/** The stored configuration with the overrides applied. Missing fields come from the bundled record. */
export function loadConfiguration(store: KeyValueStore, record: TenantRecord, settings: BuildSettings) {
  const build: TenantConfig = { ...record, ...settings };
  build.TENANT = store.getString(STORAGE_KEYS.TENANT_OVERRIDE) || build.TENANT;

  if (!store.contains(STORAGE_KEYS.CONFIG)) store.set(STORAGE_KEYS.CONFIG, JSON.stringify(build));
  const stored = readJson<Record<string, unknown>>(store, STORAGE_KEYS.CONFIG, isRecord);
  const functionalServices = readJson<string[]>(
    store,
    STORAGE_KEYS.FUNCTIONAL_SERVICES_OVERRIDE,
    Array.isArray,
  );
  const override = readJson<Partial<TenantConfig>>(store, STORAGE_KEYS.CONFIG_OVERRIDE, isRecord);

  const config = mergeRecord(build, stored ?? {});
  if (functionalServices) config.functionalServices = functionalServices;
  if (override?.WEB_URL) config.WEB_URL = override.WEB_URL;
  return { build, config };
}

/** Merges the backend's record into the build's. The order of the fields matters: copies are compared as JSON. */
export const withServerRecord = (build: TenantConfig, server: Record<string, unknown>) =>
  mergeRecord<TenantConfig>({ ...build, embeds: [] }, server);
