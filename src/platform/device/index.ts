import {
  applicationId,
  applicationName,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { deviceName, modelName } from 'expo-device';
import { Platform } from 'react-native';

import type { Device } from './types';

export const device: Device = {
  bundleId: applicationId ?? '',
  appName: applicationName ?? '',
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  system: Platform.OS === 'ios' ? 'ios' : 'android',
  systemVersion: String(Platform.Version),
  deviceName: async () => deviceName ?? modelName ?? '',
};
