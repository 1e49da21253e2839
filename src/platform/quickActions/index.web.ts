import { chosenQuickActions, quickActions, startedWith } from '../simulated';
import type { QuickActions } from './types';

export type { ChosenQuickAction, QuickAction } from './types';

let isHandedOut = false;

export const setQuickActions: QuickActions['setQuickActions'] = async (actions) => quickActions.set(actions);

export const initialQuickAction: QuickActions['initialQuickAction'] = async () => {
  if (isHandedOut) return null;
  isHandedOut = true;
  return startedWith('quickAction') ?? null;
};

export const subscribeToQuickActions: QuickActions['subscribeToQuickActions'] = chosenQuickActions.subscribe;
