import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/kit/alert/CloseButton';
import { NoticeBox } from '@/kit/alert/NoticeBox';
import { Button, type ButtonProps } from '@/kit/button/Button';
import { ksUiTheme, type ThemeAwareInput, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Mark, type MarkProps } from '@/kit/mark/Mark';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';

import type { ToastAction, ToastOptions, ToastType } from './toastService';

const { colorsRaw, spacing } = ksUiTheme;

const stateIcons: Partial<Record<ToastType, IconName>> = {
  error: 'alert-circle',
  warning: 'alert-triangle',
  info: 'info-circle',
  success: 'check-circle',
  accent: 'hand-hint',
};

export type ToastCardProps = Pick<ToastOptions, 'type' | 'icon' | 'closeable' | 'subMessage' | 'action'> & {
  message: string;
  closeLabel?: string;
  buttonFont?: ButtonProps['textFont'];
  onHide: () => void;
};

export function ToastCard({
  type = 'info',
  icon = stateIcons[type],
  message,
  onHide,
  ...props
}: ToastCardProps) {
  const { closeable, subMessage, action } = props;
  const { border, iconColor } = useThemeAwareObject(stateColors)[type];
  const markVariant = type === 'default' ? 'naked' : type;
  return (
    <View style={styles.card}>
      <NoticeBox
        icon={icon && <KsUiIcon name={icon} size={20} color={iconColor} />}
        closeButton={closeable && <ToastClose label={props.closeLabel} onPress={onHide} />}
        style={{ borderColor: border }}
      >
        {message !== '' && (
          <Mark variant={markVariant} {...tID('toast.message')}>
            {message}
          </Mark>
        )}
        {subMessage && (
          <Mark variant={markVariant} textFont="regular" {...tID('toast.subMessage')}>
            {subMessage}
          </Mark>
        )}
        {action && (
          <Action {...action} onHide={onHide} markVariant={markVariant} buttonFont={props.buttonFont} />
        )}
      </NoticeBox>
    </View>
  );
}

type ActionProps = ToastAction &
  Pick<ToastCardProps, 'onHide' | 'buttonFont'> & { markVariant: MarkProps['variant'] };

function Action({ type, label, url, onPress, closeOnClick, onHide, markVariant, buttonFont }: ActionProps) {
  if (!url && !onPress) return null;

  const act = () => {
    if (url) void openOutside(url);
    else onPress?.();
    if (closeOnClick) onHide();
  };
  if (type === 'text') {
    return (
      <Mark
        variant={markVariant}
        textFont="regular"
        linkProps={{ onPress: act, accessibilityRole: url ? 'link' : 'button' }}
        {...tID('toast.action.link')}
      >
        {label}
      </Mark>
    );
  }
  return (
    <View style={styles.button}>
      <Button onPress={act} textFont={buttonFont} {...tID('toast.action')}>
        {label}
      </Button>
    </View>
  );
}

type ToastCloseProps = { label?: string; onPress: () => void; color?: string };

export const ToastClose = (props: ToastCloseProps) => (
  <CloseButton {...props} icon="cross" style={styles.close} {...tID('toast.button.closable')} />
);

const stateColors = ({ themeAwareColors: colors }: ThemeAwareInput) => ({
  error: { border: colors['ks-error-border-color'], iconColor: colors['ks-error-color'] },
  warning: { border: colors['ks-warning-border-color'], iconColor: colors['ks-warning-color'] },
  info: { border: colors['ks-info-border-color'], iconColor: colors['ks-info-color'] },
  accent: { border: colors['ks-info-border-color'], iconColor: colors['ks-text-color'] },
  success: { border: colors['ks-success-border-color'], iconColor: colors['ks-success-color'] },
  default: { border: colors['ks-action-color-30'], iconColor: colors['ks-action-color'] },
});

const styles = StyleSheet.create({
  card: {
    padding: spacing['ks-spacing-small'],
    backgroundColor: colorsRaw['ks-white'],
    shadowColor: colorsRaw['ks-black'],
    shadowOffset: { width: 0, height: -10 },
    shadowOpacity: 0.1,
    shadowRadius: 10,
    elevation: 2,
  },
  close: { padding: 15, margin: -5 },
  button: { marginTop: spacing['ks-spacing-normal'] },
});
