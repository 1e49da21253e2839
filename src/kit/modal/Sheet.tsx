import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { oncePerTap } from '@/kit/base/doubleTap';
import { Pressable } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { Link } from '@/kit/link/Link';
import { device } from '@/platform/device';
import { useScreenReader } from '@/platform/display';
import { tID } from '@/shared/testId';
import { rgba } from '@/theme/colorFunctions';

import { useSwipeDown } from './useSwipeDown';

const { colorsRaw, typography } = ksUiTheme;

export type SheetPosition = 'bottom' | 'center' | 'bottom-sheet';

type Props = {
  position: SheetPosition;
  /** Animates from 0 (hidden) to 1. */
  shown: SharedValue<number>;
  onClose: () => void;
  closeLabel?: string;
  closeAccessibilityLabel?: string;
  children: ReactNode;
  testID?: string;
};

/** A modal's backdrop, close control and content panel. */
export function Sheet({ position, shown, onClose, children, testID, ...props }: Props) {
  const { t } = useTranslation();
  const { closeLabel = t('modal.close.value'), closeAccessibilityLabel = closeLabel } = props;
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const borderColor = useKsUiContext().themeAwareColors['ks-border-color'];
  // Android's screen reader would stop at the backdrop.
  const hasBackdrop = !useScreenReader() || device.system !== 'android';
  const [isScrolled, setIsScrolled] = useState(false);

  const isCard = position === 'center';
  const isSwipeable = position === 'bottom-sheet';
  const { swipe, pulledDown } = useSwipeDown({ isOn: isSwipeable && !isScrolled, onSwipe: onClose });
  const backdropStyle = useAnimatedStyle(() => ({ opacity: shown.get() * (isCard ? 0.4 : 0.9) }));
  const panelStyle = useAnimatedStyle(() =>
    isCard
      ? { opacity: shown.get() }
      : { transform: [{ translateY: pulledDown.get() + (1 - shown.get()) * height }] },
  );

  const panel = (
    <View
      style={[styles.panel, isCard ? styles.card : styles.sheet, position === 'bottom' && { borderColor }]}
      {...tID('content', { testID })}
    >
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        contentContainerStyle={[styles.content, !isCard && clearOfEdges(insets)]}
      >
        {isSwipeable && (
          <Pressable
            role="button"
            aria-label={closeAccessibilityLabel}
            onPress={onClose}
            hitSlop={20}
            style={styles.handle}
          />
        )}
        {children}
      </ScrollView>
    </View>
  );

  return (
    <>
      {hasBackdrop && (
        <Animated.View
          onStartShouldSetResponder={() => true}
          onResponderRelease={oncePerTap(onClose)}
          style={[styles.backdrop, isCard && styles.darkBackdrop, backdropStyle]}
          {...tID('backdrop', { testID })}
        />
      )}
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.window, { paddingTop: insets.top }, isCard && styles.centred]}
      >
        <Animated.View style={[styles.moving, panelStyle]}>
          {!isSwipeable && closeLabel !== '' && (
            <View style={[styles.closeRow, isCard && styles.closeRowOfCard]}>
              <Link
                accessibilityRole="button"
                accessibilityLabel={closeAccessibilityLabel}
                icon="close"
                iconPosition="after"
                modBold
                modTextDecoration={false}
                onPress={onClose}
                testID={testID}
              >
                {closeLabel}
              </Link>
            </View>
          )}
          {isSwipeable ? <GestureDetector gesture={swipe}>{panel}</GestureDetector> : panel}
        </Animated.View>
      </KeyboardAvoidingView>
    </>
  );
}

const PADDING = 15;

const clearOfEdges = ({ bottom, left, right }: EdgeInsets) => ({
  paddingBottom: Math.max(PADDING, bottom),
  paddingLeft: PADDING + left,
  paddingRight: PADDING + right,
});

const cornerRadius = 10;

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  darkBackdrop: { backgroundColor: colorsRaw['ks-black'] },
  window: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  centred: { justifyContent: 'center', padding: typography['ks-base-font-size'] },
  moving: { flexShrink: 1, pointerEvents: 'box-none' },
  closeRow: { alignSelf: 'flex-end', paddingRight: PADDING, paddingBottom: 7 },
  closeRowOfCard: { paddingRight: 0 },
  panel: {
    flexShrink: 1,
    borderWidth: 1,
    borderColor: colorsRaw['ks-white'],
    backgroundColor: colorsRaw['ks-white'],
    boxShadow: `0 0 50px ${rgba(colorsRaw['ks-pale-sky'], 0.3)}`,
  },
  sheet: { borderTopLeftRadius: cornerRadius, borderTopRightRadius: cornerRadius },
  card: { borderRadius: cornerRadius },
  content: { padding: PADDING },
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    marginBottom: 16,
    borderRadius: 2,
    backgroundColor: colorsRaw['ks-regent-gray'],
  },
});
