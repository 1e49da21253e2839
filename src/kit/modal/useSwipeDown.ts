import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const ENOUGH = 100;

/** Lets a view be dragged down; it springs back on release. */
export function useSwipeDown({ isOn, onSwipe }: { isOn: boolean; onSwipe: () => void }) {
  const pulledDown = useSharedValue(0);
  const swipe = Gesture.Pan()
    .enabled(isOn)
    .activeOffsetY(10)
    .failOffsetX([-20, 20])
    .onUpdate(({ translationY }) => pulledDown.set(Math.max(0, translationY)))
    .onEnd(({ translationY }) => {
      if (translationY >= ENOUGH) scheduleOnRN(onSwipe);
      pulledDown.set(withTiming(0));
    });
  return { swipe, pulledDown };
}
