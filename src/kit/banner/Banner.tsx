import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/kit/alert/CloseButton';
import { SpokenText } from '@/kit/base/SpokenText';
import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, type ThemeAwareInput, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { tID } from '@/shared/testId';

type Props = {
  variant?: keyof ReturnType<typeof bannerLooks>;
  body?: string;
  /** The text's accessibility label. */
  accessibilityLabel?: string;
  onPressClose?: () => void;
  testID?: string;
};

/** A tip with a tinted background. */
export function Banner({ variant = 'default', body, accessibilityLabel, onPressClose, testID }: Props) {
  const { color, backgroundColor } = useThemeAwareObject(bannerLooks)[variant];
  const hyphen = useHyphen();
  const { paragraph } = useThemeAwareObject(ksUiTheme.textStyles);
  return (
    <View style={[styles.banner, { backgroundColor }]} {...tID('banner', { testID })}>
      <KsUiIcon name="lightbulb" size={24} color={color} />
      <View style={styles.text}>
        <SpokenText label={accessibilityLabel ?? body} style={[paragraph, styles.body]}>
          {hyphen(body)}
        </SpokenText>
      </View>
      {onPressClose && <CloseButton onPress={onPressClose} color={color} style={styles.close} />}
    </View>
  );
}

/** Shared with the banner-style toasts. */
export const bannerLooks = ({ themeAwareColors: colors }: ThemeAwareInput) => ({
  default: { color: colors['ks-action-color'], backgroundColor: colors['ks-action-color-10'] },
  warning: { color: colors['ks-warning-text-color'], backgroundColor: colors['ks-warning-fg-color'] },
  error: { color: colors['ks-error-text-color'], backgroundColor: colors['ks-error-fg-color'] },
  success: { color: colors['ks-success-text-color'], backgroundColor: colors['ks-success-fg-color'] },
});

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 4,
  },
  text: { flex: 1 },
  body: { fontSize: 14, lineHeight: 20 },
  close: { padding: 15, margin: -15 },
});
