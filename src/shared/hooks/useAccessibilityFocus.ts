import { useRef } from 'react';
import type { ViewInstance } from 'react-native';

import { moveScreenReader } from '@/platform/display';

/** A ref for a view, and a function that moves the screen reader's focus to it. */
export function useAccessibilityFocus() {
  const ref = useRef<ViewInstance>(null);
  const focus = () => {
    if (ref.current) moveScreenReader(ref.current);
  };
  return [ref, focus] as const;
}
