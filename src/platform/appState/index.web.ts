import { appState } from '../simulated';
import type { AppStates } from './types';

document.addEventListener('visibilitychange', () =>
  appState.set(document.visibilityState === 'visible' ? 'active' : 'background'),
);

export const currentAppState: AppStates['currentAppState'] = appState.get;
export const subscribeToAppState: AppStates['subscribeToAppState'] = appState.subscribe;
