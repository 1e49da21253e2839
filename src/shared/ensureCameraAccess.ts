import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { requestCameraPermission } from '@/platform/pickers';
import { openAppSettings } from '@/platform/settings';

/** Asks for the camera permission. A refusal shows an alert that leads to the app's settings. */
export async function ensureCameraAccess() {
  if (await requestCameraPermission()) return true;
  showAlert(
    translate('common:permissions.camera.denied.title'),
    translate('common:permissions.camera.denied.body'),
    [
      { text: translate('common:general.cancel.title'), style: 'cancel' },
      { text: translate('common:permissions.camera.denied.button.settings.title'), onPress: openAppSettings },
    ],
  );
  return false;
}
