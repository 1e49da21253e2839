import * as library from 'expo-local-authentication';

import { device } from '../device';
import { authenticate, checkBiometry } from '.';

jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual('expo-local-authentication'),
  authenticateAsync: jest.fn(),
  getEnrolledLevelAsync: jest.fn(),
  hasHardwareAsync: jest.fn(),
  isEnrolledAsync: jest.fn(),
  supportedAuthenticationTypesAsync: jest.fn(),
}));

const phone = jest.mocked(library);
const { FACIAL_RECOGNITION: face, FINGERPRINT: finger } = library.AuthenticationType;
const { NONE, SECRET, BIOMETRIC_STRONG: STRONG } = library.SecurityLevel;

test.each([
  ['FaceID', 'ios', '26', [face], true, STRONG],
  ['TouchID', 'ios', '26', [finger], true, STRONG],
  ['none_enrolled', 'ios', '26', [face], true, SECRET],
  ['denied', 'ios', '26', [face], false, SECRET],
  ['none_available', 'ios', '26', [], false, SECRET],
  ['Biometrics', 'android', '29', [finger], true, STRONG],
  ['Credentials', 'android', '29', [finger], true, SECRET],
  ['none_available', 'android', '29', [finger], true, NONE],
  ['Biometrics', 'android', '30', [], false, SECRET],
  ['none_enrolled', 'android', '30', [finger], true, NONE],
])('%s on %s %s', async (expected, system, systemVersion, sensors, hasHardware, level) => {
  Object.assign(device, { system, systemVersion });
  phone.supportedAuthenticationTypesAsync.mockResolvedValue(sensors);
  phone.hasHardwareAsync.mockResolvedValue(hasHardware);
  phone.getEnrolledLevelAsync.mockResolvedValue(level);
  phone.isEnrolledAsync.mockResolvedValue(level === STRONG);
  expect(await checkBiometry()).toBe(expected);
});

test('a cancelled prompt returns false, a lockout rejects', async () => {
  phone.authenticateAsync.mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  expect(await authenticate('Ontgrendel')).toBe(false);
  phone.authenticateAsync.mockResolvedValueOnce({ success: false, error: 'lockout' });
  await expect(authenticate('Ontgrendel')).rejects.toThrow('lockout');
});
