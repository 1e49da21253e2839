import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

const levels = { h1: 1, h2: 2, h3: 3, h4: 4, h5: 5, h6: 6 } as const;

export type TitleProps = {
  children?: ReactNode;
  variant?: keyof typeof levels;
  accessibilityLabel?: string;
  /** A rule under the heading. */
  modBorder?: boolean;
  modNoSpaceBottom?: boolean;
  /** For a heading on the tenant's primary colour. */
  modColorConfig?: boolean;
  /** With large text the heading stays on one line and scrolls sideways. */
  enableFontScaleScrollView?: boolean;
  allowFontScaling?: boolean;
  numberOfLines?: number;
  align?: TextStyle['textAlign'];
  style?: StyleProp<TextStyle>;
  testID?: string;
  ref?: ComponentProps<typeof Text>['ref'];
};

export function Title({
  children,
  variant = 'h1',
  accessibilityLabel,
  modBorder,
  modNoSpaceBottom,
  modColorConfig,
  enableFontScaleScrollView,
  allowFontScaling = true,
  numberOfLines,
  align,
  style,
  testID,
  ref,
}: TitleProps) {
  const colors = useKsUiContext().themeAwareColors;
  const level = levels[variant];
  const { marginBottom, ...font } = useThemeAwareObject(ksUiTheme.titles)[level];
  const hyphen = useHyphen(level <= 2 ? 10 : 8);
  const isTextLarge = useIsTextLarge();
  const scrolls = enableFontScaleScrollView && isTextLarge;

  const frame = [
    modBorder && { borderBottomWidth: 1, borderColor: colors['ks-text-color'] },
    !modNoSpaceBottom && { marginBottom },
  ];
  const heading = (
    <Text
      ref={ref}
      role="heading"
      {...{ 'aria-level': level }}
      aria-label={accessibilityLabel ?? (typeof children === 'string' ? children : undefined)}
      maxFontSizeMultiplier={allowFontScaling ? undefined : 1}
      numberOfLines={numberOfLines}
      style={[
        font,
        { color: colors[modColorConfig ? 'ks-accent-text-color' : 'ks-text-color'], textAlign: align },
        style,
      ]}
      {...tID('title', { testID })}
    >
      {scrolls ? children : hyphen(children)}
    </Text>
  );
  return scrolls ? (
    <ScrollView horizontal style={[styles.scroller, frame]}>
      {heading}
    </ScrollView>
  ) : (
    <View style={frame}>{heading}</View>
  );
}

const styles = StyleSheet.create({ scroller: { flexGrow: 0 } });
