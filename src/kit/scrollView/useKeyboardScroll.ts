import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Not needed on phones, which scroll by touch or screen reader gestures. */
export function useKeyboardScroll(_page: RefObject<View | null>) {}
