import type { ReactNode } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';

import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { spacing, typography } from '@/theme';

/** The base of all top bar buttons, with a common height and margin. */
export function BarButton({
  children,
  ...props
}: Omit<PressableProps, 'children'> & { children: ReactNode }) {
  return (
    <Pressable role="button" hitSlop={15} {...props}>
      <View style={styles.content}>{children}</View>
    </Pressable>
  );
}

type BarButtonTextProps = TextProps & { size?: number; color?: string };

export function BarButtonText({
  size = typography['ks-base-font-size'],
  color,
  ...props
}: BarButtonTextProps) {
  const { fontRegular } = useThemeAwareObject(ksUiTheme.textStyles);
  const readable = useKsUiContext().themeAwareColors['ks-accent-text-color'];
  return <Text {...props} style={[fontRegular, styles.text, { fontSize: size, color: color ?? readable }]} />;
}

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-xxsmall'],
    minHeight: 44,
    paddingVertical: spacing['ks-spacing-xxsmall'],
    paddingHorizontal: spacing['ks-spacing-small'],
  },
  text: { flexShrink: 1 },
});
