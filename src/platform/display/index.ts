import { AccessibilityInfo, useWindowDimensions } from 'react-native';

import { device } from '../device';
import { createValue, useValue } from '../observable';
import type { Display } from './types';

// The system reports these two settings asynchronously.
const reducedMotion = createValue(false);
AccessibilityInfo.addEventListener('reduceMotionChanged', reducedMotion.set);
void AccessibilityInfo.isReduceMotionEnabled().then(reducedMotion.set);

const screenReader = createValue(false);
AccessibilityInfo.addEventListener('screenReaderChanged', screenReader.set);
void AccessibilityInfo.isScreenReaderEnabled().then(screenReader.set, () => screenReader.set(false));

export const useFontScale: Display['useFontScale'] = () => useWindowDimensions().fontScale;
export const useReducedMotion: Display['useReducedMotion'] = () => useValue(reducedMotion);
export const useScreenReader: Display['useScreenReader'] = () => useValue(screenReader);

export const moveScreenReader: Display['moveScreenReader'] = (view) => {
  if (device.system === 'ios') AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

export const announce: Display['announce'] = (text) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
