import config from '@/config';
import { translate } from '@/i18n';
import { requestLocationPermission } from '@/platform/location';
import { showSettingsAlert } from '@/shared/settingsAlert';

/** Asks for the location permission. A refusal shows an alert that leads to the app's settings. */
export async function ensureLocationAccess() {
  if (await requestLocationPermission()) return true;
  // The only text in the catalogue that names a refused permission.
  const body = translate('wallet:permissions.biometrics.denied.body', {
    biometryTypeString: translate('report:roadConditions.locationView.title.value'),
    appName: config.app.name,
  });
  showSettingsAlert(translate('wallet:permissions.biometrics.denied.title'), body);
  return false;
}
