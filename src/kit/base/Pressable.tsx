// <Pressable role="button" aria-label="Bewaar de afspraak" hint="…" onPress={save} {...tID('save', { testID })}>
// The label starts with the visible text; screen readers then skip the content. States: `disabled`, `aria-busy`,
// `aria-checked`, `aria-expanded`, `aria-selected`. Low controls get a touch area of 44 points by themselves.
import { useState } from 'react';
import { type LayoutChangeEvent, Pressable as NativePressable } from 'react-native';

import type { PressableProps } from './pressableProps';

export type { PressableProps };

const TOUCH_HEIGHT = 44;

export function Pressable({ hint, onLayout, ...props }: PressableProps) {
  const [missingHeight, setMissingHeight] = useState(0);
  const measure = (event: LayoutChangeEvent) => {
    setMissingHeight(Math.max(0, TOUCH_HEIGHT - event.nativeEvent.layout.height));
    onLayout?.(event);
  };
  return (
    <NativePressable
      accessibilityHint={hint}
      hitSlop={{ top: missingHeight / 2, bottom: missingHeight / 2 }}
      onLayout={measure}
      {...props}
    />
  );
}
