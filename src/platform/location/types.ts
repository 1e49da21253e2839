export type Position = { coords: { latitude: number; longitude: number; accuracy: number | null } };

export interface Location {
  requestLocationPermission(): Promise<boolean>;
  /** The most precise position the phone can give. */
  currentPosition(): Promise<Position>;
}
