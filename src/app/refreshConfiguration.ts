import { buildConfiguration, storage, STORAGE_KEYS, type TenantRecord, withServerRecord } from '@/config';
import { recordError } from '@/platform/crash';
import { restartApp } from '@/platform/restart';

/** Asks the backend for the tenant's record; when it changes the configuration, the app starts again with it. */
export async function refreshConfiguration(saveState: () => void) {
  try {
    const stored = storage.getString(STORAGE_KEYS.CONFIG);
    const { BFA_URL, TENANT } = buildConfiguration;
    const answer = await fetch(`${BFA_URL}/tenant-config/${encodeURIComponent(TENANT)}`);
    if (!answer.ok) return;
    const record = (await answer.json()) as Partial<TenantRecord> | null;
    if (!record?.id) throw new Error('The answer holds no tenant record');
    const renewed = JSON.stringify(withServerRecord(buildConfiguration, record));
    if (renewed === stored) return;
    storage.set(STORAGE_KEYS.CONFIG, renewed);
    saveState();
    restartApp();
  } catch (error) {
    recordError(error, 'Fetching tenant config');
  }
}
