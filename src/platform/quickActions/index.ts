import { addListener, initial, setItems } from 'expo-quick-actions';

import { isLateRestart } from '../restart/start';
import type { QuickActions } from './types';

export type { ChosenQuickAction, QuickAction } from './types';

// The library reports the launch action for as long as the process lives, also after a restart of the app's code.
let isHandedOut = isLateRestart;

export const setQuickActions: QuickActions['setQuickActions'] = (actions) => setItems(actions);

export const initialQuickAction: QuickActions['initialQuickAction'] = async () => {
  if (isHandedOut) return null;
  isHandedOut = true;
  return initial ?? null;
};

export const subscribeToQuickActions: QuickActions['subscribeToQuickActions'] = (listener) => {
  const subscription = addListener(listener);
  return () => subscription.remove();
};
