import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Title } from '@/kit/title/Title';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';

import { collapse } from './collapse';

type Props = {
  children: string;
  accessibilityLabel?: string;
  offset: SharedValue<number>;
  headerHeight: number;
  /** Shows the title regardless of the scroll position. */
  isAlwaysShown?: boolean;
};

/** The top bar title that appears once the page header has scrolled away. */
export function BarTitle({ children, accessibilityLabel, offset, headerHeight, isAlwaysShown }: Props) {
  const isTextLarge = useIsTextLarge();
  const fade = useAnimatedStyle(() => {
    const opacity = isAlwaysShown ? 1 : collapse(offset.get(), headerHeight).titleOpacity;
    // Phones skip a transparent title by themselves; browsers need `aria-hidden`.
    return { opacity, ...{ visibility: opacity ? 'visible' : 'hidden' } };
  });
  return (
    <Animated.View style={[styles.title, fade]}>
      <Title
        variant="h5"
        align="center"
        modColorConfig
        modNoSpaceBottom
        numberOfLines={isTextLarge ? undefined : 1}
        accessibilityLabel={accessibilityLabel}
      >
        {children}
      </Title>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ title: { flexGrow: 1, opacity: 0 } });
