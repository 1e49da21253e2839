import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KsUiBadge } from '@/kit/badge';
import { ksUiTheme, type ThemeAwareInput, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { spacing } from '@/theme';

import { ToastCard, type ToastCardProps, ToastClose } from './ToastCard';
import { ToastHost } from './ToastHost';
import type { ToastOptions } from './toastService';

type KsUiToastProps = Omit<ToastCardProps, 'closeLabel' | 'buttonFont'> & Pick<ToastOptions, 'placement'>;

/** The kit's own toast: at the top of the screen a coloured banner, elsewhere the card. */
export const KsUiToast = ({ placement, ...toast }: KsUiToastProps) =>
  placement === 'top' ? <Banner {...toast} /> : <ToastCard {...toast} closeLabel="Close" />;

/** A toast host in the kit's own look, for an app that brings none. */
export function KsUiToastContext({ children }: { children: ReactNode }) {
  return (
    <ToastHost offsetTop={0} renderToast={(toast) => <KsUiToast {...toast} />}>
      {children}
    </ToastHost>
  );
}

function Banner({ type, message, closeable, onHide }: Omit<KsUiToastProps, 'placement'>) {
  const insets = useSafeAreaInsets();
  const looks = useThemeAwareObject(bannerLooks);
  const { paragraph } = useThemeAwareObject(ksUiTheme.textStyles);
  const look = type === 'success' || type === 'warning' || type === 'error' ? looks[type] : looks.default;
  return (
    <View
      style={[
        styles.banner,
        { backgroundColor: look.background, paddingTop: Math.max(insets.top, spacing['ks-spacing-small']) },
      ]}
    >
      <KsUiBadge variant={look.badge} icon={look.icon} />
      <Text style={[paragraph, styles.message]}>{message}</Text>
      {closeable && <ToastClose label="Close" onPress={onHide} color={look.close} />}
    </View>
  );
}

const bannerLooks = ({ themeAwareColors: colors }: ThemeAwareInput) =>
  ({
    default: {
      background: colors['ks-action-color-10'],
      badge: 'default-text',
      icon: 'lightbulb',
      close: colors['ks-action-color'],
    },
    success: {
      background: colors['ks-success-fg-color'],
      badge: 'success-text',
      icon: 'check-circle',
      close: colors['ks-success-text-color'],
    },
    warning: {
      background: colors['ks-warning-fg-color'],
      badge: 'warning-text',
      icon: 'alert-triangle',
      close: colors['ks-warning-text-color'],
    },
    error: {
      background: colors['ks-error-fg-color'],
      badge: 'error-text',
      icon: 'alert-circle',
      close: colors['ks-error-text-color'],
    },
  }) as const;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-small'],
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-small'],
  },
  message: { flex: 1, fontSize: 14, lineHeight: 20 },
});
