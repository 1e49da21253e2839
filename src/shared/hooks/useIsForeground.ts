import { useSyncExternalStore } from 'react';

import { currentAppState, subscribeToAppState } from '@/platform/appState';

export const useIsForeground = () => useSyncExternalStore(subscribeToAppState, currentAppState) === 'active';
