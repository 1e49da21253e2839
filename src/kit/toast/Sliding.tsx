import type { ReactNode } from 'react';
import Animated, { FadeOut, LinearTransition, SlideInDown, SlideInUp } from 'react-native-reanimated';

const slideFrom = { top: SlideInUp, bottom: SlideInDown };

/** Slides a toast in from its edge and fades it out. A file of its own, so that it isn't evaluated at startup. */
export const Sliding = ({ edge, children }: { edge: 'top' | 'bottom'; children: ReactNode }) => (
  <Animated.View
    entering={slideFrom[edge].duration(250)}
    exiting={FadeOut.duration(150)}
    layout={LinearTransition}
  >
    {children}
  </Animated.View>
);
