import { AppState as SystemAppState } from 'react-native';

import type { AppState, AppStates } from './types';

const toAppState = (status?: string | null): AppState =>
  status === 'background' || status === 'inactive' ? status : 'active';

export const currentAppState: AppStates['currentAppState'] = () => toAppState(SystemAppState.currentState);

export const subscribeToAppState: AppStates['subscribeToAppState'] = (listener) => {
  const subscription = SystemAppState.addEventListener('change', (status) => listener(toAppState(status)));
  return () => subscription.remove();
};
