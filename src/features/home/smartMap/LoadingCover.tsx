import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';

import { LoaderBox } from '@/components';
import { tID } from '@/shared/testId';
import { colorsRaw } from '@/theme';

const DELAY = 200;
const FADE = 300;

/** Covers the web view, and fades out shortly after its page has loaded. */
export function LoadingCover({ isLoaded }: { isLoaded: boolean }) {
  const [isGone, setIsGone] = useState(false);
  const fade = useAnimatedStyle(() => ({
    opacity: isLoaded ? withDelay(DELAY, withTiming(0, { duration: FADE })) : 1,
  }));
  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(() => setIsGone(true), DELAY + FADE);
    return () => clearTimeout(timer);
  }, [isLoaded]);

  if (isGone) return null;
  return (
    <Animated.View style={[styles.cover, fade]}>
      <LoaderBox {...tID('webview')} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: colorsRaw['ks-white'] },
});
