import { useAction, useToast } from '@/components';
import { useBiometrics } from '@/features/wallet';
import { useTranslation } from '@/i18n';
import { confirm } from '@/shared/confirm';
import { useWallet } from '@/store';

const toastOptions = { placement: 'bottom', duration: 4000, animationType: 'slide-in' } as const;

/** Turns the wallet's lock on or off, once the citizen has passed the phone's prompt. */
export function useLockSwitch() {
  const { t } = useTranslation('wallet');
  const toast = useToast();
  const wallet = useWallet();
  const { biometryTypeString, showWalletPrompt, requestPermission, showPermissionDeniedAlert } =
    useBiometrics();
  const values = { biometryTypeString };

  function enable() {
    wallet.enableBiometrics();
    const message = t('permissions.biometrics.granted.success.enabled.value', values);
    toast.show(message, { ...toastOptions, type: 'success' });
  }

  async function turnOnFirstTime() {
    if (!(await requestPermission())) return showPermissionDeniedAlert();
    enable();
    wallet.unlockWallet();
  }

  async function turnOn() {
    if (!(await showWalletPrompt({ title: t('permissions.biometrics.prompt.enable', values) }))) return;
    enable();
    wallet.lockWallet();
  }

  async function turnOff() {
    const title = t('profile:biometrics.disable.title', values);
    const isSure = await confirm(title, t('profile:biometrics.disable.body', values), undefined, {
      text: title,
    });
    if (!isSure) return;
    if (!(await showWalletPrompt({ title: t('permissions.biometrics.prompt.disable', values) }))) return;
    wallet.disableBiometrics();
    wallet.unlockWallet();
    const message = t('permissions.biometrics.granted.success.disabled.value', values);
    toast.show(message, { ...toastOptions, type: 'warning' });
  }

  const steps = { undetermined: turnOnFirstTime, disabled: turnOn, enabled: turnOff };
  const { run } = useAction(steps[wallet.hasEnabledBiometrics]);
  return { isOn: wallet.hasEnabledBiometrics === 'enabled', toggle: run, biometryTypeString };
}
