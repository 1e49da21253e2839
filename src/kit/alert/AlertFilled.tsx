import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ksUiTheme, type ThemeAwareInput, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';

import { NoticeBox } from './NoticeBox';

export type AlertFilledProps = {
  variant?: keyof ReturnType<typeof filledLooks>;
  title?: string;
  /** A string, or text nodes with inline links. */
  children?: ReactNode;
};

/** An alert with a tinted background. */
export function AlertFilled({ variant = 'success', title, children }: AlertFilledProps) {
  const { icon, iconColor, ...box } = useThemeAwareObject(filledLooks)[variant];
  const { paragraph, fontMedium } = useThemeAwareObject(ksUiTheme.textStyles);
  return (
    <NoticeBox icon={<KsUiIcon name={icon} size={20} color={iconColor} style={styles.icon} />} style={box}>
      {title && <Text style={[paragraph, fontMedium]}>{title}</Text>}
      <Text style={paragraph}>{children}</Text>
    </NoticeBox>
  );
}

const filledLooks = ({ themeAwareColors: colors }: ThemeAwareInput) => ({
  error: {
    icon: 'alert-circle' as const,
    iconColor: colors['ks-error-color'],
    backgroundColor: colors['ks-error-fg-color'],
    borderColor: colors['ks-error-border-color'],
  },
  warning: {
    icon: 'alert-triangle' as const,
    iconColor: colors['ks-warning-text-color'],
    backgroundColor: colors['ks-warning-fg-color'],
    borderColor: colors['ks-warning-border-color'],
  },
  info: {
    icon: 'info-circle' as const,
    iconColor: colors['ks-info-text-color'],
    backgroundColor: colors['ks-info-bg-color'],
    borderColor: colors['ks-info-border-color'],
  },
  success: {
    icon: 'check-circle' as const,
    iconColor: colors['ks-success-color'],
    backgroundColor: colors['ks-success-fg-color'],
    borderColor: colors['ks-success-border-color'],
  },
});

const styles = StyleSheet.create({ icon: { marginTop: 3 } });
