import { currentPosition, requestLocationPermission } from '@/platform/location';
import { AppLogger } from '@/platform/log';

async function getCurrentLocation() {
  if (!(await requestLocationPermission())) throw new Error('Location permission not granted.');
  try {
    return await currentPosition();
  } catch (error) {
    AppLogger.error('', error);
    throw error;
  }
}

export const useLocation = () => ({ getCurrentLocation });
