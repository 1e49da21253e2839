import Constants from 'expo-constants';

import { system } from '../simulated';
import type { Device } from './types';

const app = Constants.expoConfig;

export const device: Device = {
  bundleId: 'org.example.mijncivalto',
  appName: app?.name ?? '',
  appVersion: app?.version ?? '',
  buildNumber: '1',
  system: system.get(),
  systemVersion: system.get() === 'ios' ? '26.0' : '36',
  deviceName: async () => 'Browser',
  origin: window.location.origin,
};
