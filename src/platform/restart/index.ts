import { reloadAppAsync } from 'expo';

import { keepShareOverRestart } from '../incomingShare/overRestart';
import { keepTapOverRestart } from '../notifications/taps';
import { closeWindowsThen } from '../windows';
import { noteRestart } from './start';
import type { Restart } from './types';

function restart() {
  if (noteRestart()) {
    keepTapOverRestart();
    keepShareOverRestart();
  }
  void reloadAppAsync();
}

export const restartApp: Restart['restartApp'] = () => closeWindowsThen(restart);
