import { storage, STORAGE_KEYS } from '@/config';
import { restartApp } from '@/platform/restart';
import { apiSlice, saveState, useAppDispatch } from '@/store';

/** Restarts the app with another tenant, or with the build's own when none is given. */
export function useTenantSwitch() {
  const dispatch = useAppDispatch();
  return (tenant?: string) => {
    if (tenant) storage.set(STORAGE_KEYS.TENANT_OVERRIDE, tenant);
    else storage.delete(STORAGE_KEYS.TENANT_OVERRIDE);
    // The next run must not use the old tenant's configuration or messages.
    storage.delete(STORAGE_KEYS.CONFIG);
    dispatch(apiSlice.util.resetApiState());
    saveState();
    restartApp();
  };
}
