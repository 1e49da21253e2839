/** The system's settings. Neither function rejects: a failure is logged. */
export interface Settings {
  /** Opens the app's own page, where permissions are changed. */
  openAppSettings(): Promise<void>;
  /** Opens the page where a screen lock is set up. iOS has no link to it and shows the app's page. */
  openSecuritySettings(): Promise<void>;
}
