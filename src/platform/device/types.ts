export interface Device {
  bundleId: string;
  /** The app's name under its icon. */
  appName: string;
  appVersion: string;
  buildNumber: string;
  system: 'ios' | 'android';
  /** As the system counts: "26.0" on iOS, the API level ("36") on Android. */
  systemVersion: string;
  /** The name its owner gave the phone. */
  deviceName(): Promise<string>;
  /** In the browser, the address that serves the app and its backend. */
  origin?: string;
}
