import {
  authenticateAsync,
  AuthenticationType,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

import { device } from '../device';
import type { Biometrics, Biometry } from './types';

const hasScreenLock = async () => (await getEnrolledLevelAsync()) !== SecurityLevel.NONE;

async function checkIos(): Promise<Biometry> {
  const [sensor] = await supportedAuthenticationTypesAsync();
  if (await isEnrolledAsync()) return sensor === AuthenticationType.FACIAL_RECOGNITION ? 'FaceID' : 'TouchID';
  if (!sensor) return (await hasScreenLock()) ? 'none_available' : 'none_enrolled';
  // iOS reports a sensor that the app may not use as missing hardware, but still names its type.
  return (await hasHardwareAsync()) ? 'none_enrolled' : 'denied';
}

async function checkAndroid(): Promise<Biometry> {
  if (await isEnrolledAsync()) return 'Biometrics';
  // Below API level 30 the PIN has a screen of its own; from 30 on it is part of the biometric prompt.
  const isOlder = Number(device.systemVersion) < 30;
  if (await hasScreenLock()) return isOlder ? 'Credentials' : 'Biometrics';
  return isOlder ? 'none_available' : 'none_enrolled';
}

export const checkBiometry: Biometrics['checkBiometry'] = () =>
  device.system === 'ios' ? checkIos() : checkAndroid();

const notPassed = ['user_cancel', 'system_cancel', 'app_cancel', 'authentication_failed', 'timeout'];

export const authenticate: Biometrics['authenticate'] = async (title) => {
  const result = await authenticateAsync({ promptMessage: title });
  if (result.success || notPassed.includes(result.error)) return result.success;
  throw new Error(`The unlock prompt failed: ${result.error}`);
};
