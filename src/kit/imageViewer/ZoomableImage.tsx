import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTranslation } from '@/i18n';
import { Image } from '@/kit/image/Image';
import { RoundButton } from '@/kit/roundButton/RoundButton';

export const ZOOMED_IN = 2.5;
const MAX_ZOOM = 5;

/** To look in a direction, the image moves half a view the other way. */
const directions = [
  { name: 'left', dx: 0.5, dy: 0 },
  { name: 'up', dx: 0, dy: 0.5 },
  { name: 'down', dx: 0, dy: -0.5 },
  { name: 'right', dx: -0.5, dy: 0 },
] as const;

type Props = {
  uri: string;
  accessibilityLabel: string;
  /** 1 shows the whole image. */
  zoom: number;
  onZoomChange: (zoom: number) => void;
};

/** Pinch or double-tap to zoom, drag or use the arrows to move the enlarged image. */
export function ZoomableImage({ uri, accessibilityLabel, zoom, onZoomChange }: Props) {
  const { t } = useTranslation();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const scale = useSharedValue(zoom);
  // The offset is in unscaled points, so that zooming keeps the same spot in the middle.
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  useEffect(() => {
    scale.set(withTiming(zoom));
    if (zoom > 1) return;
    x.set(withTiming(0));
    y.set(withTiming(0));
  }, [zoom, scale, x, y]);

  const withinImage = (offset: number, side: number) => {
    'worklet';
    const limit = (side * (1 - 1 / scale.get())) / 2;
    return clamp(offset, -limit, limit);
  };
  const pinch = Gesture.Pinch()
    .onUpdate((event) => scale.set(clamp(zoom * event.scale, 1, MAX_ZOOM)))
    .onEnd(() => scheduleOnRN(onZoomChange, scale.get()));
  const pan = Gesture.Pan()
    .enabled(zoom > 1)
    .onChange(({ changeX, changeY }) => {
      x.set(withinImage(x.get() + changeX / scale.get(), width));
      y.set(withinImage(y.get() + changeY / scale.get(), height));
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(20)
    .onEnd(() => scheduleOnRN(onZoomChange, zoom > 1 ? 1 : ZOOMED_IN));

  const step = (dx: number, dy: number) => {
    x.set(withTiming(withinImage(x.get() + (dx * width) / zoom, width)));
    y.set(withTiming(withinImage(y.get() + (dy * height) / zoom, height)));
  };

  const transform = useAnimatedStyle(() => ({
    transform: [
      { scale: scale.get() },
      { translateX: withinImage(x.get(), width) },
      { translateY: withinImage(y.get(), height) },
    ],
  }));

  return (
    <>
      <GestureDetector
        gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}
        touchAction={zoom > 1 ? 'none' : 'pan-x'}
      >
        <View
          collapsable={false}
          style={styles.frame}
          onLayout={(event) => setSize(event.nativeEvent.layout)}
        >
          <Animated.View style={[styles.image, transform]}>
            <Image
              source={uri}
              contentFit="contain"
              accessibilityLabel={accessibilityLabel}
              style={styles.image}
            />
          </Animated.View>
        </View>
      </GestureDetector>
      {zoom > 1 && (
        <View style={styles.arrows}>
          {directions.map(({ name, dx, dy }) => (
            <RoundButton
              key={name}
              icon={`nav-${name}`}
              accessibilityLabel={t(`imageViewer.${name}`)}
              mayRepeat
              onPress={() => step(dx, dy)}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  arrows: { position: 'absolute', bottom: 0, alignSelf: 'center', flexDirection: 'row' },
  image: { flex: 1, pointerEvents: 'none' },
});
