import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { KsUiAlert, KsUiContainer } from '@/components';
import { useTranslation } from '@/i18n';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { colorsRaw, spacing } from '@/theme';

import { detailId } from './parts';

const DISTANCE = 200;
const STAY = 4000;
const slide = { duration: 200, easing: Easing.linear };

/** Confirms a calendar entry: it slides in, stays a while, slides out and calls `onHidden`. */
export function AddedBanner({ onHidden }: { onHidden: () => void }) {
  const title = useTranslation('events').t('detail.add.alert.confirmed.value');
  useAnnounce(title);
  const offset = useSharedValue(DISTANCE);
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  // Timers, not `withDelay`: with reduced motion an animation skips its delays.
  useEffect(() => {
    offset.set(withTiming(0, slide));
    const timers = [
      setTimeout(() => offset.set(withTiming(DISTANCE, slide)), slide.duration + STAY),
      setTimeout(onHidden, 2 * slide.duration + STAY),
    ];
    return () => timers.forEach(clearTimeout);
  }, [offset, onHidden]);

  return (
    <Animated.View style={[styles.banner, position]}>
      <KsUiContainer>
        <KsUiAlert variant="success" title={title} {...detailId} />
      </KsUiContainer>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: { padding: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-white'] },
});
