/*
 * Bundles the resets behind the debug buttons. Each clears its own part of the store or storage
 * first and leaves the restart to `restartSoon`, which returns at once and acts after a delay.
 */
import { useTenantSwitch } from '@/components';
import { storage, STORAGE_KEYS } from '@/config';
import {
  apiSlice,
  useApp,
  useAppDispatch,
  useEboxNotificationSettings,
  useGaldrum,
  useOnboarding,
  useRecyclingNotificationSettings,
  useUser,
} from '@/store';

import { restartSoon } from './restart';

/** All but `emptyCache` end with a restart. */
export function useResets() {
  const dispatch = useAppDispatch();
  const app = useApp();
  const user = useUser();
  const { resetOnboarding } = useOnboarding();
  const { resetGaldrumAddon } = useGaldrum();
  const { updateRecycleGlobalEnabled } = useRecyclingNotificationSettings();
  const { updateEboxEnabled } = useEboxNotificationSettings();
  const switchTenant = useTenantSwitch();

  return {
    emptyCache: () => dispatch(apiSlice.util.resetApiState()),
    modals() {
      app.resetApp();
      restartSoon();
    },
    async onboarding() {
      resetOnboarding();
      app.resetApp();
      updateRecycleGlobalEnabled(false);
      updateEboxEnabled(false);
      user.setCanUseAddress('ask');
      user.setAddress();
      // Awaited, so the restart is planned only after the logout has finished. If the logout
      // rejects, no restart follows.
      await user.logout();
      restartSoon();
    },
    galdrum() {
      resetGaldrumAddon();
      restartSoon();
    },
    /** Keeps the override of the web URL, which only its own modal removes. */
    toDefault() {
      storage.delete(STORAGE_KEYS.FUNCTIONAL_SERVICES_OVERRIDE);
      app.toggleDebugMode('reset');
      app.setDebugImageQuality('reset');
      // `switchTenant` takes the place of the default `saveAndRestart` and runs after the same
      // delay.
      restartSoon(switchTenant);
    },
  };
}
