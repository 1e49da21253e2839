import type { ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { usePulse } from '@/kit/base/usePulse';

/** The content of a busy link. Idle links, of which a screen has many, do without an animated style. */
export function Pulsing({ style, ...props }: ViewProps) {
  const pulse = usePulse({ from: 1, to: 0.5, duration: 400 });
  return <Animated.View style={[style, pulse]} {...props} />;
}
