import { cloneElement, type ReactElement } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { ksUiTheme, type ThemeAwareInput, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { colorsRaw, typography } from '@/theme';

const sizes = {
  xsmall: { side: 20, radius: 14 },
  small: { side: 27.5, radius: 14 },
  medium: { side: 45, radius: 23 },
  large: { side: 57.5, radius: 54 },
};

const iconSizes = {
  xsmall: { fontSize: 16, lineHeight: 16 },
  small: { fontSize: 16, lineHeight: 16 },
  medium: { fontSize: 22, lineHeight: 24 },
  large: { fontSize: 32 },
};

type IconElement = ReactElement<{ size?: number; style?: StyleProp<TextStyle> }>;

export type KsUiBadgeProps = {
  variant?: keyof ReturnType<typeof variants>;
  size?: keyof typeof sizes;
  iconSize?: keyof typeof iconSizes;
  icon?: IconName;
  /** Replaces `icon`. */
  iconComponent?: IconElement;
  text?: string;
  border?: boolean;
  backgroundColor?: ColorValue;
  badgeStyle?: StyleProp<ViewStyle>;
  /** Overlays the top right corner. */
  notificationIconComponent?: IconElement;
  testID?: string;
};

/** A round badge with an icon, a short text or both. */
export function KsUiBadge({
  variant = 'default',
  size = 'medium',
  iconSize = size,
  icon,
  iconComponent,
  text,
  border = true,
  backgroundColor,
  badgeStyle,
  notificationIconComponent,
  testID,
}: KsUiBadgeProps) {
  const multiplier = useFontSizeMultiplier();
  const look = useThemeAwareObject(variants)[variant];
  const { fontMedium } = useThemeAwareObject(ksUiTheme.textStyles);
  const { side, radius } = sizes[size];
  const onAction = { color: useKsUiContext().themeAwareColors['ks-action-text-color'] };

  return (
    <View style={styles.outer}>
      <View
        style={[
          styles.circle,
          { width: side * multiplier, height: side * multiplier, borderRadius: radius * multiplier },
          look.circle,
          !border && { borderWidth: 0 },
          backgroundColor != null && { backgroundColor },
          badgeStyle,
        ]}
        {...tID('badge', { testID })}
      >
        {iconComponent
          ? cloneElement(iconComponent, {
              size: 20,
              style: [iconSizes[iconSize], backgroundColor == null && look.content],
            })
          : icon && <KsUiIcon name={icon} style={[iconSizes[iconSize], look.content]} />}
        {text && (
          <Text style={[fontMedium, styles.text, look.content, variant === 'action' && onAction]}>
            {text}
          </Text>
        )}
      </View>
      {notificationIconComponent && (
        <View style={styles.notification}>{cloneElement(notificationIconComponent, { size: 22 })}</View>
      )}
    </View>
  );
}

const variants = ({ themeAwareColors: colors }: ThemeAwareInput) => {
  const filled = (background: string, content = colors['ks-text-color'], borderColor = background) => ({
    circle: { backgroundColor: background, borderColor },
    content: { color: content },
  });
  const white = colorsRaw['ks-white'];
  return {
    default: filled(white, undefined, colors['ks-border-color']),
    alt: filled(colors['ks-alt-bg'], undefined, colors['ks-border-color']),
    action: filled(colors['ks-action-color'], white),
    'action-text': filled(colors['ks-alt-bg'], colors['ks-action-color'], colors['ks-action-color-10']),
    'default-text': filled(colors['ks-action-color-30'], colors['ks-action-color']),
    accent: filled(colors['ks-accent-color'], colors['ks-accent-text-color']),
    success: filled(colors['ks-success-color'], white),
    'success-text': filled(colors['ks-success-color-30'], colors['ks-success-text-color']),
    warning: filled(colors['ks-warning-color']),
    'warning-text': filled(colors['ks-warning-color-30'], colors['ks-warning-text-color']),
    error: filled(colors['ks-error-color'], white),
    'error-text': filled(colors['ks-error-color-30'], colors['ks-error-text-color']),
  };
};

const styles = StyleSheet.create({
  outer: { alignSelf: 'flex-start' },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  text: { fontSize: typography['ks-sm-font-size'], lineHeight: 16, textAlign: 'center' },
  notification: {
    position: 'absolute',
    top: -2,
    right: -11,
    borderRadius: 18,
    backgroundColor: colorsRaw['ks-white'],
  },
});
