import config from '@/config';
import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { requestLocationPermission } from '@/platform/location';
import { openAppSettings } from '@/platform/settings';

/** For who asks for their position. A refused permission shows an alert that leads to the app's settings. */
export async function ensureLocationAccess() {
  if (await requestLocationPermission()) return true;
  // The catalogue's one sentence that names a refused permission.
  const body = translate('wallet:permissions.biometrics.denied.body', {
    biometryTypeString: translate('report:roadConditions.locationView.title.value'),
    appName: config.app.name,
  });
  showAlert(translate('wallet:permissions.biometrics.denied.title'), body, [
    { text: translate('common:general.cancel.title'), style: 'cancel' },
    { text: translate('common:permissions.camera.denied.button.settings.title'), onPress: openAppSettings },
  ]);
  return false;
}
