import { useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

import { device } from '@/platform/device';

/** Moves the screen reader to a view. Android's reader finds its own way. */
export function useAccessibilityFocus() {
  const ref = useRef<View>(null);
  const focus = () => {
    if (device.system === 'ios' && ref.current)
      AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus');
  };
  return [ref, focus] as const;
}
