import config from '@/config';
import { useTranslation } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { authenticate, checkBiometry } from '@/platform/biometrics';
import { device } from '@/platform/device';
import { openSecuritySettings } from '@/platform/settings';
import { useWallet } from '@/store';

import { WalletLogger } from '../logger';

const typeKeys: Record<string, 'faceId' | 'touchId' | 'fingerprint' | 'credentials' | undefined> = {
  FaceID: 'faceId',
  TouchID: 'touchId',
  Fingerprint: 'fingerprint',
  Credentials: 'credentials',
};

const isOlderAndroid = device.system === 'android' && Number(device.systemVersion) < 30;

/** Resolves to undefined when the check fails. */
const checkBiometricsAvailability = () =>
  checkBiometry().catch((error: unknown) => void WalletLogger.error('checkBiometricsAvailability: ', error));

/** The prompts of the wallet's lock. None of them rejects or changes the lock state, which is in `useWallet`. */
export function useBiometrics() {
  const { t } = useTranslation('wallet');
  const { availableBiometry } = useWallet();
  const biometryTypeString = t(
    `common:general.biometrics.type.${typeKeys[availableBiometry] ?? 'biometrics'}`,
  );

  const showPermissionDeniedAlert = () =>
    showAlert(
      t('permissions.biometrics.denied.title'),
      t('permissions.biometrics.denied.body', { biometryTypeString, appName: config.app.name }),
      [
        { text: t('common:general.cancel.title'), style: 'cancel' },
        { text: t('permissions.biometrics.denied.button.settings.title'), onPress: openSecuritySettings },
      ],
    );

  /** The consent at first use. A failure counts as a refusal. */
  const requestPermission = () =>
    authenticate(
      isOlderAndroid ? t('permissions.biometrics.prompt.unlock') : t('overview.biometrics.title.value'),
    ).catch((error: unknown) => {
      WalletLogger.error('requestPermission: ', error);
      return false;
    });

  /** False when cancelled. A failure shows the refusal alert and resolves to undefined. */
  const showWalletPrompt = (options?: { title: string }) =>
    authenticate(options?.title ?? t('permissions.biometrics.prompt.unlock')).catch((error: unknown) => {
      WalletLogger.error('showWalletPrompt: ', error);
      showPermissionDeniedAlert();
      return undefined;
    });

  return {
    biometryTypeString,
    checkBiometricsAvailability,
    requestPermission,
    showPermissionDeniedAlert,
    showWalletPrompt,
  };
}
