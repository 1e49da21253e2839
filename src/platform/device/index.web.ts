import Constants from 'expo-constants';

import { bundleId, system } from '../simulated';
import type { Device } from './types';

const app = Constants.expoConfig;

export const device: Device = {
  bundleId: bundleId.get(),
  appName: app?.name ?? '',
  appVersion: app?.version ?? '',
  buildNumber: '1',
  system: system.get(),
  systemVersion: system.get() === 'ios' ? '26.0' : '36',
  deviceName: async () => 'Browser',
  origin: window.location.origin,
};
