import { reloadAppAsync } from 'expo';

import { keepTapOverRestart } from '../notifications/taps';
import { noteRestart } from './start';
import type { Restart } from './types';

export const restartApp: Restart['restartApp'] = () => {
  if (noteRestart()) keepTapOverRestart();
  void reloadAppAsync();
};
