import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { openAppSettings } from '@/platform/settings';

/** Tells that a permission was refused, with a button that opens the app's settings. */
export const showSettingsAlert = (
  title: string,
  body: string,
  button = translate('common:permissions.camera.denied.button.settings.title'),
) =>
  showAlert(title, body, [
    { text: translate('common:general.cancel.title'), style: 'cancel' },
    { text: button, onPress: openAppSettings },
  ]);
