import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { StatusBar } from '@/kit/statusBar/StatusBar';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { spacing, typography } from '@/theme';

import { BackButton, type BackButtonProps } from './BackButton';

/** Fits "Annuleren". */
const BUTTON_WIDTH = 96;

type Slot = (props: { canGoBack: boolean }) => ReactNode;

type HeaderOptions = Pick<NativeStackNavigationOptions, 'headerBackTitle' | 'headerBackVisible' | 'title'> & {
  /** Replaces the back button. */
  headerLeft?: Slot;
  headerRight?: Slot;
  headerTitle?: NativeStackNavigationOptions['headerTitle'] | ReactNode;
  /** Overrides the status bar style, which otherwise contrasts with the brand colour. */
  statusBarColor?: string;
};

export type TopBarProps = Pick<BackButtonProps, 'role' | 'textSize' | 'modTextColorAction'> & {
  navigation: { goBack: () => void };
  /** Its `backLabel` param is the back button's label. */
  route: { params?: object };
  options: HeaderOptions;
  /** The back button's label when neither the route nor the options give one. */
  backTitle?: string;
  titleLines?: number;
  topBarStyle?: StyleProp<ViewStyle>;
  /** Distributes the slots over the row instead of stretching them. */
  justifyContent?: ViewStyle['justifyContent'];
  /** Pass false when a parent already adds the status bar inset. */
  modInset?: boolean;
  testID?: string;
};

/** The header of a stack: `screenOptions={{ header: (props) => <TopBar {...props} /> }}`. */
export function TopBar({
  navigation,
  route,
  options,
  backTitle,
  titleLines = 1,
  topBarStyle,
  justifyContent,
  modInset = true,
  testID,
  ...back
}: TopBarProps) {
  const { title, headerTitle, headerBackVisible = false, headerLeft, headerRight, statusBarColor } = options;
  const { backLabel } = (route.params ?? {}) as { backLabel?: string };
  const { top, left, right } = useSafeAreaInsets();
  const { colors, themeAwareColors } = useKsUiContext();
  const { fontMedium } = useThemeAwareObject(ksUiTheme.textStyles);
  const hyphen = useHyphen(14);
  const multiplier = useFontSizeMultiplier();
  const slot = !justifyContent && styles.slot;
  // Large text needs the full width, so the title moves below the buttons.
  const isTextLarge = useIsTextLarge();
  // The title takes the width it needs, and leaves at least this for a button on each side.
  const side = [slot, slot && !!title && !isTextLarge && { minWidth: BUTTON_WIDTH * multiplier }];
  // An empty slot keeps the title centred.
  const hasRightSlot = !!headerRight || (!!(title || headerTitle) && !isTextLarge && !justifyContent);

  const backButton = (
    <BackButton
      {...back}
      label={backLabel ?? options.headerBackTitle ?? backTitle}
      fallbackLabel={backTitle}
      modOneLine={!isTextLarge}
      onPress={() => navigation.goBack()}
      {...tID('top-bar.back', { testID })}
    />
  );
  const titles = (
    <>
      {title && (
        <View style={[styles.title, (isTextLarge || !slot) && styles.slot]}>
          <Text
            role="heading"
            numberOfLines={isTextLarge ? undefined : titleLines}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            style={[fontMedium, styles.titleText, { color: themeAwareColors['ks-accent-text-color'] }]}
            {...tID('top-bar.title', { testID })}
          >
            {hyphen(title)}
          </Text>
        </View>
      )}
      {!!headerTitle && (
        <View style={[slot, styles.centred]}>
          {typeof headerTitle === 'function' ? headerTitle({ children: title ?? '' }) : headerTitle}
        </View>
      )}
    </>
  );

  return (
    <View style={[{ backgroundColor: colors.primary }, modInset && { paddingTop: top }, topBarStyle]}>
      <StatusBar variant={statusBarColor ? (statusBarColor === 'dark' ? 'dark' : 'light') : undefined} />
      <View
        style={[styles.row, { justifyContent, paddingLeft: left, paddingRight: right }]}
        {...tID('top-bar', { testID })}
      >
        <View style={side}>
          {headerLeft ? headerLeft({ canGoBack: headerBackVisible }) : headerBackVisible && backButton}
        </View>
        {!isTextLarge && titles}
        {hasRightSlot && <View style={[side, styles.atEnd]}>{headerRight?.({ canGoBack: false })}</View>}
      </View>
      {isTextLarge && <View style={styles.row}>{titles}</View>}
    </View>
  );
}

/** Only the coloured strip behind the phone's status bar. */
export function TopBarSimple() {
  const { top } = useSafeAreaInsets();
  return <View style={{ height: top, backgroundColor: useKsUiContext().colors.primary }} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  slot: { flex: 1 },
  centred: { alignItems: 'center' },
  atEnd: { alignItems: 'flex-end' },
  title: {
    flexShrink: 1,
    paddingVertical: spacing['ks-spacing-xsmall'],
    paddingHorizontal: 2,
  },
  titleText: { fontSize: typography['ks-large-font-size'], textAlign: 'center' },
});
