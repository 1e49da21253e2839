export interface Device {
  bundleId: string;
  /** The app's name under its icon. */
  appName: string;
  appVersion: string;
  buildNumber: string;
  system: 'ios' | 'android';
  systemVersion: string;
  /** The name its owner gave the phone. */
  deviceName(): Promise<string>;
  /** In the browser, the address that serves the app and its backend. */
  origin?: string;
}
