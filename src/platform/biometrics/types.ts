/** The kind of lock that the phone offers, or why it offers none. */
export type Biometry =
  | 'FaceID'
  | 'TouchID'
  | 'Biometrics'
  | 'Fingerprint'
  | 'Credentials'
  | 'none_enrolled'
  | 'denied'
  | 'none_available';

export interface Biometrics {
  checkBiometry(): Promise<Biometry>;
  /**
   * Shows the system's unlock prompt, which also accepts the device's PIN, pattern or password. Resolves to false when
   * it is cancelled or not passed, and rejects when the phone can't show it (nothing enrolled, locked out).
   */
  authenticate(title: string): Promise<boolean>;
}
