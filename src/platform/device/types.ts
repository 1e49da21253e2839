export interface Device {
  bundleId: string;
  /** The app's name under its icon. */
  appName: string;
  appVersion: string;
  buildNumber: string;
  system: 'ios' | 'android';
  /** The OS version on iOS ("26.0"), the API level on Android ("36"). */
  systemVersion: string;
  /** The name its owner gave the phone. */
  deviceName(): Promise<string>;
  /** In the browser, the origin that serves the app and its backend. */
  origin?: string;
}
