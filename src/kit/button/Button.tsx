import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';

import { warnWithoutHint } from '@/kit/base/externalHint';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import type { Announced } from '@/kit/base/types';
import { useHyphen } from '@/kit/base/useHyphen';
import { isKestria, ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Loader } from '@/kit/loader/Loader';
import { KeepUncovered } from '@/kit/toast/KeepUncovered';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

import { buttonColors, type ButtonStatus, type ButtonVariant } from './buttonColors';
import { buttonFrame } from './buttonFrame';

const { form, textStyles, typography } = ksUiTheme;

export type ButtonProps = Announced &
  Pick<PressableProps, 'onPress' | 'mayRepeat' | 'ref'> & {
    children?: ReactNode;
    variant?: ButtonVariant;
    /** A loading button still calls `onPress`. */
    status?: ButtonStatus;
    icon?: IconName;
    iconPosition?: 'before' | 'after';
    iconStyle?: StyleProp<TextStyle>;
    textFont?: 'medium' | 'regular';
    textProps?: TextProps;
    modDisabled?: boolean;
    modNarrow?: boolean;
    modWide?: boolean;
    modBlock?: boolean;
    modLarge?: boolean;
    /** A square button; with `modMessageHidden` it shows only the icon. */
    modIconOnly?: boolean;
    modMessageHidden?: boolean;
    modEllipse?: boolean;
    /** A naked button in the action colour. */
    modNakedAction?: boolean;
    testID?: string;
  };

export function Button({ ref, ...props }: ButtonProps) {
  const { children, variant = 'primary', status = 'default', icon, iconPosition = 'before' } = props;
  const { textFont = 'medium', textProps, modMessageHidden, modDisabled, testID } = props;
  const context = useKsUiContext();
  const { fontMedium, fontRegular } = useThemeAwareObject(textStyles);
  const hyphen = useHyphen(13);
  const multiplier = useFontSizeMultiplier();
  const isTextLarge = useIsTextLarge();
  const scale = textProps?.maxFontSizeMultiplier || multiplier;
  const isLoading = status === 'loading';
  const colors = buttonColors(context.themeAwareColors, { ...props, variant, status });
  warnWithoutHint(props);

  const glyph = icon && (
    <KsUiIcon
      name={icon}
      size={typography['ks-base-font-size']}
      color={colors.icon}
      style={props.iconStyle}
      {...tID(`button.icon-${iconPosition}`, { testID })}
    />
  );

  return (
    <Pressable
      ref={ref}
      role={props.accessibilityRole ?? 'button'}
      aria-label={props.accessibilityLabel ?? (typeof children === 'string' ? children : undefined)}
      aria-busy={isLoading}
      hint={props.accessibilityHint}
      disabled={modDisabled}
      mayRepeat={props.mayRepeat}
      onPress={props.onPress}
      style={({ pressed }) => [
        styles.button,
        buttonFrame({ ...props, variant, isLoading, pressed, isTextLarge }),
        {
          backgroundColor: pressed ? colors.pressedBackground : colors.background,
          borderColor: colors.border,
          borderRadius: isKestria(context.tenant) ? form['ks-form-border-radius'] * scale : 0,
        },
        props.modBlock && styles.block,
        props.modIconOnly && { width: 35 * scale, height: 35 * scale },
      ]}
      {...tID('button', { testID })}
    >
      {iconPosition === 'before' && glyph}
      {!modMessageHidden && !!children && (
        <Text
          {...textProps}
          {...(props.modEllipse && { numberOfLines: 1 })}
          style={[
            textFont === 'medium' ? fontMedium : fontRegular,
            styles.label,
            isLoading && styles.beforeLoader,
            { color: colors.label },
            textProps?.style,
          ]}
          {...tID('button.text', { testID })}
        >
          {hyphen(children)}
        </Text>
      )}
      {iconPosition === 'after' && glyph}
      {isLoading && <Loader modDark modInline {...tID('button', { testID })} />}
      {props.modBlock && <KeepUncovered />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    minHeight: form['ks-form-input-height'],
    maxWidth: '100%',
  },
  block: { width: '100%' },
  label: { flexShrink: 1, minWidth: 0, fontSize: typography['ks-base-font-size'], textAlign: 'center' },
  beforeLoader: { paddingRight: 12 },
});
