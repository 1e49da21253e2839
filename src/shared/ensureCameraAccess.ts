import { translate } from '@/i18n';
import { requestCameraPermission } from '@/platform/pickers';

import { showSettingsAlert } from './settingsAlert';

/** Asks for the camera permission. A refusal shows an alert that leads to the app's settings. */
export async function ensureCameraAccess() {
  if (await requestCameraPermission()) return true;
  showSettingsAlert(
    translate('common:permissions.camera.denied.title'),
    translate('common:permissions.camera.denied.body'),
  );
  return false;
}
