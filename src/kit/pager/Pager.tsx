import { Children, isValidElement, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useReducedMotion } from '@/platform/display';

import { snapStyles } from './snap';

/** Browsers send no "momentum ended": a pause this long on a page counts as settled. */
const SETTLE_TIME = 100;

export type PagerProps = {
  /** One child per page. */
  children: ReactNode;
  /** The current page. The pager moves there when it changes. */
  index: number;
  /** A swipe has settled on another page. */
  onIndexChange?: (index: number) => void;
  swipeEnabled?: boolean;
  /** The pager's own width unless given. Narrower pages are centred, with their neighbours in view. */
  pageWidth?: number;
  /** Keeps the other pages from screen readers, the keyboard and presses. */
  hideOtherPages?: boolean;
  /** Receives the scroll position in pages: 0.5 is halfway between the first two. */
  progress?: SharedValue<number>;
  /** Fills its parent unless given. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Pages side by side, all mounted, one in view. */
export function Pager({ style = styles.fill, testID, ...props }: PagerProps) {
  const [width, setWidth] = useState(0);
  return (
    <View
      style={style}
      // In a browser a covered screen measures 0.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      testID={testID}
    >
      {width > 0 && <Pages {...props} width={width} />}
    </View>
  );
}

function Pages(props: PagerProps & { width: number }) {
  const {
    children,
    index,
    onIndexChange,
    swipeEnabled = true,
    hideOtherPages = true,
    progress,
    width,
  } = props;
  const pageWidth = Math.min(props.pageWidth ?? width, width);
  const isMotionReduced = useReducedMotion();
  const row = useRef<ScrollViewInstance>(null);
  const contentWidth = useRef(0);
  const [initialOffset] = useState({ x: index * pageWidth, y: 0 });
  /** The page that the scroll offset is aligned with; none between two pages. */
  const [reachedPage, setReachedPage] = useState<number>();
  /** The same, without waiting for a render: a timer can fire between a scroll and its render. */
  const latestPage = useRef<number>(undefined);
  /** The page that a change of `index` is moving away from. A slow start there is not a swipe back to it. */
  const leftPage = useRef<number>(undefined);

  const scrollToIndex = (animated: boolean) => row.current?.scrollTo({ x: index * pageWidth, animated });
  const followIndex = useEffectEvent(() => {
    if (latestPage.current === index) leftPage.current = undefined;
    scrollToIndex(!isMotionReduced);
  });
  useEffect(() => {
    followIndex();
    return () => {
      leftPage.current = index;
    };
  }, [index]);

  const settle = useEffectEvent((page: number) => {
    if (page === latestPage.current && page !== index && page !== leftPage.current) onIndexChange?.(page);
  });
  useEffect(() => {
    if (reachedPage === undefined) return;
    const timer = setTimeout(() => settle(reachedPage), SETTLE_TIME);
    return () => clearTimeout(timer);
  }, [reachedPage]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // During a rotation, or while the screen is covered, the offset is for another width.
    if (Math.abs(nativeEvent.layoutMeasurement.width - width) > 1) return;
    if (Math.abs(nativeEvent.contentSize.width - contentWidth.current) > 1) return;
    const position = nativeEvent.contentOffset.x / pageWidth;
    const page = Math.max(0, Math.round(position));
    progress?.set(position);
    if (page === index) leftPage.current = undefined;
    latestPage.current = Math.abs(position - page) < 0.02 ? page : undefined;
    setReachedPage(latestPage.current);
  };

  const realign = (newWidth: number) => {
    if (newWidth !== contentWidth.current) scrollToIndex(false);
    contentWidth.current = newWidth;
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      scrollEnabled={swipeEnabled}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollsToTop={false}
      decelerationRate="fast"
      disableIntervalMomentum
      snapToInterval={pageWidth}
      scrollEventThrottle={16}
      contentOffset={initialOffset}
      onScroll={onScroll}
      onScrollBeginDrag={() => (leftPage.current = undefined)}
      onContentSizeChange={realign}
      style={snapStyles.row}
      contentContainerStyle={{ paddingHorizontal: (width - pageWidth) / 2 }}
    >
      {Children.toArray(children).map((child, page) => (
        <View
          key={isValidElement(child) ? child.key : page}
          {...(hideOtherPages && page !== index && hidden)}
          style={[snapStyles.page, { width: pageWidth }]}
        >
          {child}
        </View>
      ))}
    </ScrollView>
  );
}

/** `inert` is for browsers. */
const hidden = { 'aria-hidden': true, inert: true };

const styles = StyleSheet.create({ fill: { flex: 1 } });
