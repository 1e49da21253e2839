import { useEffect, useState } from 'react';
import { Animated, Easing, ImageBackground, StyleSheet, useWindowDimensions } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import config from '@/config';
import { Civalto } from '@/illustrations';
import { colors, colorsRaw } from '@/theme';
import { isLight } from '@/theme/colorFunctions';

import type { SplashTimings } from './timings';

const slope = 88;

/** The animated splash: the logo slides up on the tenant's colour, then it fades to show the app. */
export function Splash({ timings }: { timings: SplashTimings }) {
  const { width, height } = useWindowDimensions();
  const [slide] = useState(() => new Animated.Value(0));
  const [fade] = useState(() => new Animated.Value(0));
  const [stage, setStage] = useState<'shown' | 'fading' | 'hidden'>('shown');

  useEffect(() => {
    const sliding = Animated.timing(slide, {
      toValue: 1,
      delay: timings.slideAt,
      duration: timings.slide,
      easing: Easing.bezier(0.65, 0, 0.35, 1),
      useNativeDriver: false,
    });
    const fading = Animated.timing(fade, {
      toValue: 1,
      duration: timings.fade,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    sliding.start();
    const timer = setTimeout(() => {
      setStage('fading');
      fading.start(() => setStage('hidden'));
    }, timings.fadeAt);
    return () => {
      clearTimeout(timer);
      sliding.stop();
      fading.stop();
    };
  }, [slide, fade, timings]);

  if (stage === 'hidden') return null;
  const from = (start: number, end: number) =>
    slide.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const container = {
    // Touches reach the app while the splash fades.
    pointerEvents: stage === 'fading' ? ('none' as const) : ('auto' as const),
    opacity: fade.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    transform: [{ scale: fade.interpolate({ inputRange: [0, 1], outputRange: [1, 1.1] }) }],
  };
  return (
    <Animated.View aria-hidden style={[styles.cover, container]}>
      <ImageBackground
        source={require('../../../assets/images/launch-screen.png')}
        resizeMethod="scale"
        style={styles.fill}
      >
        <Animated.View style={[styles.panel, { transform: [{ translateY: from(height + slope, 0) }] }]}>
          <Svg width={width} height={slope + 1} style={styles.slope}>
            <Path d={`M0 ${slope}L${width} 0V${slope + 1}H0Z`} fill={colors['ks-accent-color']} />
          </Svg>
          <Animated.View style={{ transform: [{ translateY: from(300 - slope, -slope) }] }}>
            <Civalto modLight={!isLight(config.colors.primary)} />
          </Animated.View>
        </Animated.View>
      </ImageBackground>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: colorsRaw['ks-white'] },
  fill: { flex: 1 },
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['ks-accent-color'],
  },
  slope: { position: 'absolute', top: -slope },
});
