import { keepStartOverRestart } from '../simulated';
import type { Restart } from './types';

export const restartApp: Restart['restartApp'] = () => {
  keepStartOverRestart();
  window.location.reload();
};
