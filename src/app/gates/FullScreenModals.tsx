import { useEffect, useSyncExternalStore } from 'react';

import { isFeatureEnabled } from '@/config';
import { CollectUserData, ServiceVouchers } from '@/features/onboarding';
import { useTranslation } from '@/i18n';
import { KsUiModalFullScreen } from '@/kit/second';
import { ToastProvider } from '@/kit/toast';
import { InTopWindow } from '@/platform/windows';
import { navigationRef } from '@/routes/openRoute';
import { useConnectionContext } from '@/shared/connection';
import { FeatureFlags } from '@/shared/enums';
import { useApp, useMessages, useOnboarding, useServiceVouchers } from '@/store';

import { EndOfLife, Maintenance, Update } from './blockingGates';
import { chooseGate } from './chooseGate';
import { LazyRender } from './LazyRender';

const titles = {
  update: 'common:update.title.a11yLabel',
  endOfLife: 'common:endOfLife.title.a11yLabel',
  maintenance: 'common:maintenance.title.a11yLabel',
  userData: 'onboarding:collectUserData.title.a11yLabel',
  serviceVouchers: 'onboarding:serviceVouchers.title.a11yLabel',
} as const;

function subscribeToScreens(onChange: () => void) {
  const stops = [navigationRef.addListener('ready', onChange), navigationRef.addListener('state', onChange)];
  return () => stops.forEach((stop) => stop());
}

/** Whether the tabs are in view. Reports and appointments cover them. */
function areTabsInView() {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state?.routes[state.index]?.name === 'user';
}

/** Shows the current gate, a full-screen modal above all screens. */
export function FullScreenModals() {
  const { t } = useTranslation();
  const { appUpdate, seenModals, addToSeenModals } = useApp();
  const { endOfLifeMessage, maintenanceMessage, refetch } = useMessages();
  const { completed, completedOnAppLaunch } = useOnboarding();
  const { enabled } = useServiceVouchers();
  const { offline, prevOfflineState } = useConnectionContext();
  const isOnTabs = useSyncExternalStore(subscribeToScreens, areTabsInView);

  // A gate has no retry button, and its cause may have ended.
  useEffect(() => {
    if (prevOfflineState && !offline) void refetch();
  }, [offline, prevOfflineState, refetch]);

  const gate = chooseGate({
    mustUpdate: !!appUpdate && appUpdate.force,
    hasEnded: !!endOfLifeMessage,
    isInMaintenance: !!maintenanceMessage,
    mayOffer: completed && completedOnAppLaunch && isOnTabs,
    seenModals,
    collectsUserData: isFeatureEnabled(FeatureFlags.COLLECT_USER_DATA),
    offersServiceVouchers: enabled,
  });

  return (
    <InTopWindow isOpen={!!gate}>
      {/* The modal has its own toast host: toasts of the screens below stay hidden behind it. */}
      <ToastProvider>
        <KsUiModalFullScreen blocking visible={!!gate} accessibilityLabel={gate && t(titles[gate])}>
          <LazyRender>
            {gate === 'update' && <Update />}
            {gate === 'endOfLife' && <EndOfLife />}
            {gate === 'maintenance' && <Maintenance />}
            {gate === 'userData' && <CollectUserData onComplete={() => addToSeenModals(gate)} />}
            {gate === 'serviceVouchers' && <ServiceVouchers onComplete={() => addToSeenModals(gate)} />}
          </LazyRender>
        </KsUiModalFullScreen>
      </ToastProvider>
    </InTopWindow>
  );
}
