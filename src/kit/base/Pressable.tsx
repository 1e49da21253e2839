// <Pressable role="button" aria-label="Bewaar de afspraak" hint="…" onPress={save} {...tID('save', { testID })}>
// The label starts with the visible text; screen readers then skip the content. States: `disabled`, `aria-busy`,
// `aria-checked`, `aria-expanded`, `aria-selected`. Small controls get a touch area of 44 points by themselves.
import { useState } from 'react';
import { type LayoutChangeEvent, Pressable as NativePressable } from 'react-native';

import { oncePerTap } from './doubleTap';
import type { PressableProps } from './pressableProps';

export type { PressableProps };

const TOUCH_SIZE = 44;
/** The hit slop per side that extends a control to the minimum touch target. */
const reach = (size: number) => Math.max(0, TOUCH_SIZE - size) / 2;

export function Pressable({ hint, mayRepeat, onPress, onLayout, ...props }: PressableProps) {
  const [vertical, setVertical] = useState(0);
  const [horizontal, setHorizontal] = useState(0);
  const measure = (event: LayoutChangeEvent) => {
    setVertical(reach(event.nativeEvent.layout.height));
    setHorizontal(reach(event.nativeEvent.layout.width));
    onLayout?.(event);
  };
  return (
    <NativePressable
      accessibilityHint={hint}
      hitSlop={{ top: vertical, right: horizontal, bottom: vertical, left: horizontal }}
      onLayout={measure}
      onPress={oncePerTap(onPress, mayRepeat)}
      {...props}
    />
  );
}
