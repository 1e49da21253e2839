import { useSyncExternalStore } from 'react';

import { useValue } from '../observable';
import { fontScale, reducedMotion, screenReader } from '../simulated';
import type { Display } from './types';

const browserMotion = window.matchMedia('(prefers-reduced-motion: reduce)');
const subscribeToMotion = (listener: () => void) => {
  browserMotion.addEventListener('change', listener);
  return () => browserMotion.removeEventListener('change', listener);
};

export const useFontScale: Display['useFontScale'] = () => useValue(fontScale);
export const useReducedMotion: Display['useReducedMotion'] = () => {
  const inBrowser = useSyncExternalStore(subscribeToMotion, () => browserMotion.matches);
  return useValue(reducedMotion) ?? inBrowser;
};
export const useScreenReader: Display['useScreenReader'] = () => useValue(screenReader);

export const moveScreenReader: Display['moveScreenReader'] = (view, { isSliding } = {}) => {
  const element = view as unknown as HTMLElement;
  // An explicit `tabindex` lets a script focus an element that the Tab key skips.
  if (element.tabIndex < 0) element.tabIndex = -1;
  // Otherwise focusing a view that is still sliding in scrolls its clipping parent.
  element.focus({ preventScroll: isSliding });
};

/** Older browsers have no `ariaNotify` and stay silent. */
export const announce: Display['announce'] = (text) =>
  (document as { ariaNotify?: (text: string) => void }).ariaNotify?.(text);
