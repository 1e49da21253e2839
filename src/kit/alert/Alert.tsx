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
  /** What screen readers say of the title. */
  accessibilityLabel?: string;
  titleProps?: Omit<MarkProps, 'children'>;
  subtitle?: string;
  /** Free content under the texts. */
  subSection?: ReactNode;
  buttonProps?: ButtonProps;
  linkProps?: LinkProps;
  /** For the room around the button and around the link. */
  buttonWrapperStyles?: StyleProp<ViewStyle>;
  /** In place of the icon of the variant, or of its colour alone. */
  iconProps?: { name?: IconName; color?: ColorValue };
  modShadow?: boolean;
  /** The message without its box. */
  modNaked?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  /** Adds a close button. The alert goes when its owner no longer draws it. */
  onPressClose?: () => void;
  closeA11yLabel?: string;
  testID?: string;
};

/** A message of the app: what went wrong or well, and what can be done about it. */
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
