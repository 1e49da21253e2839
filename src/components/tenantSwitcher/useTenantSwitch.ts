import { storage, STORAGE_KEYS } from '@/config';
import { restartApp } from '@/platform/restart';
import { apiSlice, saveState, useAppDispatch } from '@/store';

/** Starts the app again as that of another tenant, or without one as its own. */
export function useTenantSwitch() {
  const dispatch = useAppDispatch();
  return (tenant?: string) => {
    if (tenant) storage.set(STORAGE_KEYS.TENANT_OVERRIDE, tenant);
    else storage.delete(STORAGE_KEYS.TENANT_OVERRIDE);
    // The next run must not begin as the old tenant, nor show what that one had to tell.
    storage.delete(STORAGE_KEYS.CONFIG);
    dispatch(apiSlice.util.resetApiState());
    saveState();
    restartApp();
  };
}
