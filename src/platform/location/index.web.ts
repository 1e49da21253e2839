import { answers, requestPermission } from '../simulated';
import type { Location } from './types';

export const requestLocationPermission: Location['requestLocationPermission'] = async () =>
  (await requestPermission('location')) === 'granted';

export const currentPosition: Location['currentPosition'] = async () => {
  if (!answers.position) throw new Error('The phone has no position');
  return answers.position;
};
