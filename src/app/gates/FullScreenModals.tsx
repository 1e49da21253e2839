import { Modal } from 'react-native';

import { isFeatureEnabled } from '@/config';
import { CollectUserData, ServiceVouchers } from '@/navigation';
import { FeatureFlags } from '@/shared/enums';
import { useApp, useMessages, useOnboarding, useServiceVouchers } from '@/store';

import { EndOfLife, Maintenance, Update } from './blockingGates';
import { chooseGate } from './chooseGate';

/** What the citizen must see before going on, above all screens. */
export function FullScreenModals() {
  const { appUpdate, seenModals, addToSeenModals } = useApp();
  const { endOfLifeMessage, maintenanceMessage } = useMessages();
  const { completed, completedOnAppLaunch } = useOnboarding();
  const { enabled } = useServiceVouchers();

  const gate = chooseGate({
    mustUpdate: !!appUpdate && appUpdate.force,
    hasEnded: !!endOfLifeMessage,
    isInMaintenance: !!maintenanceMessage,
    isOnboarded: completed && completedOnAppLaunch,
    seenModals,
    collectsUserData: isFeatureEnabled(FeatureFlags.COLLECT_USER_DATA),
    offersServiceVouchers: enabled,
  });

  return (
    <Modal visible={!!gate} animationType="slide">
      {gate === 'update' && <Update />}
      {gate === 'endOfLife' && <EndOfLife />}
      {gate === 'maintenance' && <Maintenance />}
      {gate === 'userData' && <CollectUserData onComplete={() => addToSeenModals(gate)} />}
      {gate === 'serviceVouchers' && <ServiceVouchers onComplete={() => addToSeenModals(gate)} />}
    </Modal>
  );
}
