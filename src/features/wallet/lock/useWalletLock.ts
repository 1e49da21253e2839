import { useEffect, useEffectEvent, useState } from 'react';

import { useAction } from '@/components';
import { openSecuritySettings } from '@/platform/settings';
import { useWalletNavigation } from '@/routes/navigation';
import { useActiveEffect } from '@/shared/hooks/useActiveEffect';
import { useWallet } from '@/store';

import { firstUseVariant, lockView, needsDeviceSettings } from './lockView';
import { useBiometrics } from './useBiometrics';

/** The lock as the overview needs it. Mounting locks the wallet; a return from the background doesn't. */
export function useWalletLock() {
  const navigation = useWalletNavigation();
  const wallet = useWallet();
  const biometrics = useBiometrics();
  const { availableBiometry } = wallet;

  // An unlock from before this mount must not show the content, not even for the first frame.
  const [hasBeenLocked, setHasBeenLocked] = useState(false);
  if (!wallet.hasUnlockedWallet && !hasBeenLocked) setHasBeenLocked(true);
  const hasUnlockedWallet = hasBeenLocked && wallet.hasUnlockedWallet;
  const lock = useEffectEvent(() => void wallet.lockWallet());
  useEffect(() => lock(), []);

  useActiveEffect(() => void biometrics.checkBiometricsAvailability().then(wallet.setAvailableBiometry));

  const firstUse = useAction(async () => {
    if (availableBiometry === 'none_enrolled') return biometrics.showPermissionDeniedAlert();
    const isGranted = await biometrics.requestPermission();
    wallet.completeFirstUse();
    if (isGranted) {
      wallet.enableBiometrics();
      wallet.unlockWallet();
    } else {
      wallet.disableBiometrics();
      biometrics.showPermissionDeniedAlert();
    }
  });

  const unlock = useAction(async () => {
    if (await biometrics.showWalletPrompt()) wallet.unlockWallet();
  });

  function openSettings() {
    if (needsDeviceSettings(availableBiometry)) void openSecuritySettings();
    else navigation.navigate('profile', { screen: 'profile-biometrics', initial: false });
  }

  return {
    view: lockView({ ...wallet, hasUnlockedWallet }),
    hasUnlockedWallet,
    isFirstUse: !wallet.hasCompletedFirstUse,
    firstUseVariant: firstUseVariant(availableBiometry),
    startFirstUse: firstUse.run,
    skipFirstUse: () => void wallet.completeFirstUse(),
    unlock: unlock.run,
    openSettings,
  } as const;
}
