import { translate } from '@/i18n';
import { requestLocationPermission } from '@/platform/location';
import { showSettingsAlert } from '@/shared/settingsAlert';

/** Asks for the location permission. A refusal shows an alert that leads to the app's settings. */
export async function ensureLocationAccess() {
  if (await requestLocationPermission()) return true;
  showSettingsAlert(
    translate('common:permissions.location.denied.title'),
    translate('common:permissions.location.denied.body'),
  );
  return false;
}
