import { type DimensionValue, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { usePulse } from '@/kit/base/usePulse';
import { useKsUiContext } from '@/kit/context';
import { useReducedMotion } from '@/platform/display';

type Props = { height?: number; width?: DimensionValue };

/** A grey placeholder bar for loading content. */
export function Skeleton({ height = 16, width = '100%' }: Props) {
  const backgroundColor = useKsUiContext().themeAwareColors['ks-skeleton-bg-color'];
  const pulse = usePulse({ from: useReducedMotion() ? 1 : 0.3, to: 1, duration: 800 });
  // Android would otherwise read "busy" for every bar.
  return (
    <Animated.View
      aria-busy
      importantForAccessibility="no"
      style={[styles.bar, { height, width, backgroundColor }, pulse]}
    />
  );
}

const styles = StyleSheet.create({ bar: { borderRadius: 2 } });
