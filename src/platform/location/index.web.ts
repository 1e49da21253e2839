import { answers } from '../simulated';
import type { Location } from './types';

export const requestLocationPermission: Location['requestLocationPermission'] = async () =>
  answers.locationPermission === 'granted';

export const currentPosition: Location['currentPosition'] = async () => {
  if (!answers.position) throw new Error('The phone has no position');
  return answers.position;
};
