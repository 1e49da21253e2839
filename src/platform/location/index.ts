import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

import type { Location } from './types';

export const requestLocationPermission: Location['requestLocationPermission'] = async () =>
  (await requestForegroundPermissionsAsync()).granted;

export const currentPosition: Location['currentPosition'] = () =>
  getCurrentPositionAsync({ accuracy: Accuracy.Highest });
