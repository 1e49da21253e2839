import { reloadAppAsync } from 'expo';

import { keepTapOverRestart } from '../notifications/taps';
import type { Restart } from './types';

export const restartApp: Restart['restartApp'] = () => {
  keepTapOverRestart();
  void reloadAppAsync();
};
