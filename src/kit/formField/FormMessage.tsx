import { StyleSheet, type TextProps } from 'react-native';

import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';

const { textStyles, typography } = ksUiTheme;

export type FormMessageProps = TextProps & { variant?: 'error' | 'success' };

/** A short message under a field. Screen readers announce it as soon as it shows. */
export function FormMessage({ variant = 'error', style, testID, ...props }: FormMessageProps) {
  const colors = useKsUiContext().themeAwareColors;
  const { fontMedium } = useThemeAwareObject(textStyles);
  const color = colors[variant === 'error' ? 'ks-error-text-color' : 'ks-success-text-color'];
  const isSilent = props.accessibilityLiveRegion === 'none';
  useAnnounce(!isSilent && typeof props.children === 'string' && props.children, { isInLiveRegion: true });
  return (
    <Text
      role="alert"
      accessibilityLiveRegion="assertive"
      {...props}
      style={[fontMedium, styles.message, { color }, style]}
      {...tID('error-text', { testID })}
    />
  );
}

const styles = StyleSheet.create({
  message: { marginBottom: 5, fontSize: typography['ks-sm-font-size'], lineHeight: 20 },
});
