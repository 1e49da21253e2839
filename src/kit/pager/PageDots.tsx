import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useTranslation } from '@/i18n';
import { circle } from '@/kit/base/circle';
import { Pressable } from '@/kit/base/Pressable';
import { colorsRaw, rem } from '@/theme';

export type PageDotsProps = {
  count: number;
  index: number;
  /** The pager's scroll position, which the dots follow frame by frame. */
  progress: SharedValue<number>;
  onIndexChange?: (index: number) => void;
  color?: string;
  /** The opacity of the inactive dots. */
  restOpacity?: number;
  /** The current dot is larger than the others. */
  modGrow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One dot per page. The row is also the button for people who can't swipe: it advances one page, and wraps around. */
export function PageDots({ count, index, progress, onIndexChange, style, ...look }: PageDotsProps) {
  const { t } = useTranslation();
  if (count < 2) return null;
  return (
    <Pressable
      role="button"
      aria-label={t('pageDots.a11yLabel', { page: index + 1, pages: count })}
      mayRepeat
      onPress={() => onIndexChange?.((index + 1) % count)}
      style={[styles.row, style]}
    >
      {Array.from({ length: count }, (_, page) => (
        <PaginationElement key={page} slideIndex={page} position={progress} {...look} />
      ))}
    </Pressable>
  );
}

type DotProps = Pick<PageDotsProps, 'color' | 'restOpacity' | 'modGrow'> & {
  slideIndex: number;
  position: SharedValue<number>;
};

function PaginationElement({
  slideIndex,
  position,
  color = colorsRaw['ks-black'],
  restOpacity = 0.2,
  modGrow,
}: DotProps) {
  const animated = useAnimatedStyle(() => {
    const distance = Math.min(1, Math.abs(position.get() - slideIndex));
    return {
      opacity: 1 - distance * (1 - restOpacity),
      transform: [{ scale: modGrow ? 1 - distance * 0.4 : 1 }],
    };
  });
  return (
    <Animated.View style={[styles.dot, circle(modGrow ? 12 : 7), { backgroundColor: color }, animated]} />
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    minHeight: 44,
  },
  dot: { marginHorizontal: rem(0.4) },
});
