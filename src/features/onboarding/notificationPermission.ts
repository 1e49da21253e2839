import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { requestNotificationPermission } from '@/platform/notifications';
import { openAppSettings } from '@/platform/settings';

import { OnboardingLogger } from './logger';

/** Applies a switch's change if the system allows notifications. Turning a switch off always works. */
export async function handleNotificationChange(setting: { enabled: boolean }, change: () => void) {
  const permission = await requestNotificationPermission().catch((error: unknown) =>
    OnboardingLogger.error('Could not request the notification permission', error),
  );
  if (permission?.granted || setting.enabled) return change();

  const alert = 'notifications:permissions.alert.deniedRestricted';
  showAlert(translate(`${alert}.title`), translate(`${alert}.body`), [
    { text: translate(`${alert}.openSettings`), style: 'default', onPress: openAppSettings },
    { text: translate(`${alert}.cancel`), style: 'cancel' },
  ]);
}
