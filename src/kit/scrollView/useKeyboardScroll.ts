import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones scroll by finger, or by the gestures of their screen reader. */
export function useKeyboardScroll(_page: RefObject<View | null>) {}
