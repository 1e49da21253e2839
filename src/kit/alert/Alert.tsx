import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { OffsetShadow } from '@/kit/base/OffsetShadow';
import { SpokenText } from '@/kit/base/SpokenText';
import { Button, type ButtonProps } from '@/kit/button/Button';
import { ksUiTheme, type ThemeAwareInput, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Link, type LinkProps } from '@/kit/link/Link';
import { Mark, type MarkProps } from '@/kit/mark/Mark';
import { tID } from '@/shared/testId';

import { CloseButton } from './CloseButton';
import { NoticeBox } from './NoticeBox';

const { colorsRaw, spacing, textStyles } = ksUiTheme;

export type AlertProps = {
  variant?: keyof ReturnType<typeof alertLooks>;
  title?: string;
  /** The title's accessibility label. */
  accessibilityLabel?: string;
  titleProps?: Omit<MarkProps, 'children'>;
  subtitle?: string;
  /** Custom content below the texts. */
  subSection?: ReactNode;
  buttonProps?: ButtonProps;
  linkProps?: LinkProps;
  /** Styles for the wrappers of the button and the link. */
  buttonWrapperStyles?: StyleProp<ViewStyle>;
  /** Overrides the variant's icon, or only its colour. */
  iconProps?: { name?: IconName; color?: ColorValue };
  modShadow?: boolean;
  /** Without border and background. */
  modNaked?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  /** Adds a close button. The parent must remove the alert. */
  onPressClose?: () => void;
  closeA11yLabel?: string;
  testID?: string;
};

/** An error, warning or success message, with optional actions. */
export function Alert({ variant = 'error', title, subtitle, modNaked, testID, ...props }: AlertProps) {
  const { buttonProps, linkProps, iconProps, onPressClose } = props;
  const { icon, iconColor, ...box } = useThemeAwareObject(alertLooks)[variant];
  const text = useThemeAwareObject(textStyles);
  const alertId = tID('alert', { testID });
  const actionStyle = [styles.action, props.buttonWrapperStyles];
  return (
    <View style={props.wrapperStyle} {...alertId}>
      {props.modShadow && !modNaked && <OffsetShadow />}
      <NoticeBox
        icon={
          <KsUiIcon
            name={iconProps?.name ?? icon}
            size={20}
            color={iconProps?.color ?? iconColor}
            {...tID('alert-icon', { testID })}
          />
        }
        closeButton={onPressClose && <CloseButton onPress={onPressClose} label={props.closeA11yLabel} />}
        style={[box, modNaked && styles.naked, props.boxStyle]}
      >
        {variant === 'alt' ? (
          <>
            {title && (
              <SpokenText label={props.accessibilityLabel} style={text['body-small']}>
                {title}
              </SpokenText>
            )}
            {subtitle && <SpokenText style={text.paragraph}>{subtitle}</SpokenText>}
          </>
        ) : (
          <>
            {title && (
              <Mark
                variant={variant}
                accessibilityLabel={props.accessibilityLabel}
                {...props.titleProps}
                {...tID('alert-title', { testID })}
              >
                {title}
              </Mark>
            )}
            {subtitle && (
              <Mark variant={variant} textFont="regular" {...tID('alert-subtitle', { testID })}>
                {subtitle}
              </Mark>
            )}
          </>
        )}
        {props.subSection}
        {buttonProps && (
          <View style={actionStyle}>
            <Button {...buttonProps} {...alertId} />
          </View>
        )}
        {linkProps && (
          <View style={actionStyle}>
            <Link {...linkProps} {...alertId} />
          </View>
        )}
      </NoticeBox>
    </View>
  );
}

function alertLooks({ themeAwareColors: colors }: ThemeAwareInput) {
  const look = (
    icon: IconName,
    iconColor: string,
    borderColor: string,
    backgroundColor = colorsRaw['ks-white'],
  ) => ({
    icon,
    iconColor,
    borderColor,
    backgroundColor,
  });
  const grey = colorsRaw['ks-mischka'];
  return {
    error: look('alert-circle', colors['ks-error-color'], colors['ks-error-border-color']),
    warning: look('alert-triangle', colors['ks-warning-color'], colors['ks-warning-border-color']),
    info: look('info-circle', colors['ks-info-color'], colors['ks-info-border-color']),
    accent: look('info-circle', colors['ks-accent-color'], grey),
    success: look('check-circle', colors['ks-success-color'], colors['ks-success-border-color']),
    alt: look('info-circle', colors['ks-alt-text-color'], grey, colorsRaw['ks-athens-gray-blue']),
  };
}

const styles = StyleSheet.create({
  naked: { borderWidth: 0, backgroundColor: 'transparent' },
  action: { marginTop: spacing['ks-spacing-normal'] },
});
