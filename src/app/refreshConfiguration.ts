import { buildConfiguration, isRecord, storage, STORAGE_KEYS, withServerRecord } from '@/config';
import { recordError } from '@/platform/crash';
import { restartApp } from '@/platform/restart';
import { withTimeout } from '@/platform/timeout';

/** Set just before a restart for a newer record, and cleared by the run that follows. */
const restartedKey = 'restarted_for_config';

let saveState = () => {};
let mayRestart = () => true;

/** Injected later, because this module must load even when a bad configuration breaks all others. */
export function prepareRestart(save: () => void, isHarmless: () => boolean) {
  saveState = save;
  mayRestart = isHarmless;
}

/**
 * Fetches the tenant's record. When it changes the configuration, stores it and restarts the app, or leaves it to the
 * next start when the citizen is busy.
 */
export async function refreshConfiguration() {
  try {
    const hasJustRestarted = storage.contains(restartedKey);
    if (hasJustRestarted) storage.delete(restartedKey);
    const stored = storage.getString(STORAGE_KEYS.CONFIG);
    const { BFA_URL, TENANT } = buildConfiguration;
    const record = await withTimeout(async (signal) => {
      const response = await fetch(`${BFA_URL}/tenant-config/${encodeURIComponent(TENANT)}`, { signal });
      return response.ok ? ((await response.json()) as unknown) : undefined;
    });
    if (record === undefined) return;
    if (!isRecord(record) || !record.id) throw new Error('The response holds no tenant record');
    const renewed = JSON.stringify(withServerRecord(buildConfiguration, record));
    if (renewed === stored) return;
    storage.set(STORAGE_KEYS.CONFIG, renewed);
    // Prevents a restart loop when the record differs in every response.
    if (hasJustRestarted || !mayRestart()) return;
    storage.set(restartedKey, 'true');
    saveState();
    restartApp();
  } catch (error) {
    recordError(error, 'Fetching tenant config');
  }
}
