import { Linking } from 'react-native';

import { device } from '../device';
import { AppLogger } from '../log';
import type { Settings } from './types';

const logFailure = (error: unknown) => AppLogger.error('Could not open the settings:', error);

export const openAppSettings: Settings['openAppSettings'] = () => Linking.openSettings().catch(logFailure);

export const openSecuritySettings: Settings['openSecuritySettings'] = () =>
  device.system === 'android'
    ? Linking.sendIntent('android.settings.SECURITY_SETTINGS').catch(logFailure)
    : openAppSettings();
