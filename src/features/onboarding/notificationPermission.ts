import { translate } from '@/i18n';
import { requestNotificationPermission } from '@/platform/notifications';
import { openAppSettings } from '@/platform/settings';
import { confirm } from '@/shared/confirm';

import { OnboardingLogger } from './logger';

/** Applies a switch's change if the system allows notifications. Turning a switch off always works. */
export async function handleNotificationChange(setting: { enabled: boolean }, change: () => void) {
  const permission = await requestNotificationPermission().catch((error: unknown) =>
    OnboardingLogger.error('Could not request the notification permission', error),
  );
  if (permission?.granted || setting.enabled) return change();

  const wantsSettings = await confirm(
    translate('notifications:permissions.alert.deniedRestricted.title'),
    translate('notifications:permissions.alert.deniedRestricted.body'),
    { text: translate('notifications:permissions.alert.deniedRestricted.cancel'), style: 'cancel' },
    { text: translate('notifications:permissions.alert.deniedRestricted.openSettings'), style: 'default' },
  );
  if (wantsSettings) await openAppSettings();
}
