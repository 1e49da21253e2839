import { reloadAppAsync } from 'expo';

import { keepShareOverRestart } from '../incomingShare/overRestart';
import { keepTapOverRestart } from '../notifications/taps';
import { noteRestart } from './start';
import type { Restart } from './types';

export const restartApp: Restart['restartApp'] = () => {
  if (noteRestart()) {
    keepTapOverRestart();
    keepShareOverRestart();
  }
  void reloadAppAsync();
};
