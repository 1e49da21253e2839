import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KsUiBadge } from '@/kit/badge';
import { bannerLooks } from '@/kit/banner/Banner';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { spacing } from '@/theme';

import { ToastCard, type ToastCardProps, ToastClose } from './ToastCard';
import { ToastHost } from './ToastHost';
import type { ToastOptions } from './toastService';

type KsUiToastProps = Omit<ToastCardProps, 'closeLabel' | 'buttonFont'> & Pick<ToastOptions, 'placement'>;

/** The kit's default toast: a coloured banner at the top of the screen, a card elsewhere. */
export const KsUiToast = ({ placement, ...toast }: KsUiToastProps) =>
  placement === 'top' ? <Banner {...toast} /> : <ToastCard {...toast} closeLabel="Close" />;

/** A toast host with the kit's default toast. */
export function KsUiToastContext({ children }: { children: ReactNode }) {
  return (
    <ToastHost offsetTop={0} renderToast={(toast) => <KsUiToast {...toast} />}>
      {children}
    </ToastHost>
  );
}

function Banner({ type, message, closeable, onHide }: Omit<KsUiToastProps, 'placement'>) {
  const insets = useSafeAreaInsets();
  const { paragraph } = useThemeAwareObject(ksUiTheme.textStyles);
  const look = type === 'success' || type === 'warning' || type === 'error' ? type : 'default';
  const { color, backgroundColor } = useThemeAwareObject(bannerLooks)[look];
  // Large text needs the full width, so it moves below the icon and the button.
  const isTextLarge = useIsTextLarge();
  const text = (
    <Text style={[paragraph, styles.text, isTextLarge ? styles.below : styles.beside]}>{message}</Text>
  );
  return (
    <View
      style={[
        styles.banner,
        { backgroundColor, paddingTop: Math.max(insets.top, spacing['ks-spacing-small']) },
      ]}
    >
      <KsUiBadge {...badges[look]} />
      {!isTextLarge && text}
      {closeable && <ToastClose label="Close" onPress={onHide} color={color} />}
      {isTextLarge && text}
    </View>
  );
}

const badges = {
  default: { variant: 'default-text', icon: 'lightbulb' },
  success: { variant: 'success-text', icon: 'check-circle' },
  warning: { variant: 'warning-text', icon: 'alert-triangle' },
  error: { variant: 'error-text', icon: 'alert-circle' },
} as const;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing['ks-spacing-small'],
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-small'],
  },
  beside: { flex: 1, minWidth: 0 },
  below: { width: '100%' },
  text: { fontSize: 14, lineHeight: 20 },
});
