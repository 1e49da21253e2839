import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextProps, type TextStyle, View } from 'react-native';

import { oncePerTap } from '@/kit/base/doubleTap';
import { warnWithoutHint } from '@/kit/base/externalHint';
import { useHint } from '@/kit/base/hint';
import { Pressable } from '@/kit/base/Pressable';
import { pressByKey } from '@/kit/base/pressByKey';
import type { Announced } from '@/kit/base/types';
import { useAction } from '@/kit/base/useAction';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, InlineIcon, KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

import { Pulsing } from './Pulsing';

const { textStyles, typography } = ksUiTheme;

export type LinkProps = Announced & {
  children?: ReactNode;
  /** May return a promise: until it settles, the link pulses and ignores presses. */
  onPress?: () => unknown;
  icon?: IconName;
  /** The icon shows only when this is set. */
  iconPosition?: 'before' | 'after' | 'both';
  iconSize?: number;
  modIconOnly?: boolean;
  modBold?: boolean;
  /** Underlines the link. Default: true. */
  modTextDecoration?: boolean;
  /** A link inside running text. Without `onPress` it is only styled as a link, and its parent handles presses. */
  modInline?: boolean;
  modError?: boolean;
  size?: keyof typeof fontSizes;
  textStyle?: StyleProp<TextStyle>;
  /** For a `Mark`, which draws behind each line. */
  textListener?: Pick<TextProps, 'onTextLayout' | 'onLayout'>;
  /** Fills the remaining width of its row. */
  isBlock?: boolean;
  testID?: string;
};

const fontSizes = {
  medium: typography['ks-base-font-size'],
  small: typography['ks-sm-font-size'],
  xsmall: typography['ks-xxs-font-size'],
};

export function Link(props: LinkProps) {
  const { children, icon = 'arrow-right-fat', iconPosition, iconSize = 14, modIconOnly, testID } = props;
  // Without a label, a phone's screen reader would try to read the icon's character.
  const accessibilityLabel =
    props.accessibilityLabel ?? (iconPosition && typeof children === 'string' ? children : undefined);
  const { accessibilityHint, accessibilityRole = 'link' } = props;
  const colors = useKsUiContext().themeAwareColors;
  const { fontMedium, fontRegular } = useThemeAwareObject(textStyles);
  const { run, isBusy } = useAction(props.onPress);
  const { hintProps, hintText } = useHint(accessibilityHint);
  warnWithoutHint(props);

  const color = colors[props.modError ? 'ks-error-color' : 'ks-action-color'];
  const underline = (props.modTextDecoration ?? true) && styles.underlined;
  const textStyle = [
    props.modBold ? fontMedium : fontRegular,
    { color, fontSize: fontSizes[props.size ?? 'medium'] },
    props.textStyle,
  ];
  const glyph = (side: 'before' | 'after') =>
    (iconPosition === side || iconPosition === 'both') && (
      <InlineIcon name={icon} size={iconSize} side={side} />
    );
  const content = modIconOnly ? (
    <KsUiIcon name={icon} size={iconSize} color={color} />
  ) : (
    <>
      {glyph('before')}
      {underline ? <Text style={underline}>{children}</Text> : children}
      {glyph('after')}
    </>
  );

  if (props.modInline) {
    const press = oncePerTap(props.onPress && run);
    const control = {
      // In a text, TalkBack reaches nothing else.
      role: Platform.OS === 'android' ? ('link' as const) : accessibilityRole,
      'aria-label': accessibilityLabel,
      ...hintProps,
      ...pressByKey,
      onPress: press,
    };
    return (
      // The icons only add to what a finger can press. TalkBack's presses work only on the text that holds the words.
      <Text {...(press && { role: 'none', onPress: press })} style={[textStyle, isBusy && styles.faded]}>
        {glyph('before')}
        <Text {...(press && control)} style={underline} {...tID('inline-link', { testID })}>
          {children}
          {hintText}
        </Text>
        {glyph('after')}
      </Text>
    );
  }
  const Frame = isBusy ? Pulsing : View;
  return (
    <Pressable
      role={accessibilityRole}
      aria-label={accessibilityLabel}
      aria-busy={isBusy}
      hint={accessibilityHint}
      onPress={run}
      hitSlop={15}
      style={[styles.link, props.isBlock && styles.block]}
      {...tID('link', { testID })}
    >
      <Frame style={styles.text}>
        <Text style={textStyle} {...props.textListener}>
          {content}
        </Text>
      </Frame>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center' },
  block: { flex: 1 },
  text: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
  faded: { opacity: 0.5 },
});
