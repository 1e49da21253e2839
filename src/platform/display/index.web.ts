import { useSyncExternalStore } from 'react';

import { useValue } from '../observable';
import { fontScale, screenReader } from '../simulated';
import type { Display } from './types';

const reducedMotion = window.matchMedia('(prefers-reduced-motion: reduce)');
const subscribeToMotion = (listener: () => void) => {
  reducedMotion.addEventListener('change', listener);
  return () => reducedMotion.removeEventListener('change', listener);
};

export const useFontScale: Display['useFontScale'] = () => useValue(fontScale);
export const useReducedMotion: Display['useReducedMotion'] = () =>
  useSyncExternalStore(subscribeToMotion, () => reducedMotion.matches);
export const useScreenReader: Display['useScreenReader'] = () => useValue(screenReader);
