import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Not needed on phones, which scroll by touch or screen reader gestures. */
export function useKeyboardScroll(_page: RefObject<ViewInstance | null>) {}
