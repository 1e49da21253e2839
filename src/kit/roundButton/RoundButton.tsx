import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

import { circle } from '@/kit/base/circle';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { boxShadow, colorsRaw, rem, spacing } from '@/theme';

export type RoundButtonProps = Pick<PressableProps, 'mayRepeat'> & {
  icon: IconName;
  /** Of the icon; by default that of text. */
  color?: ColorValue;
  accessibilityLabel: string;
  onPress: () => void;
  testID?: string;
};

/** A white round icon button for a header. */
export function RoundButton({
  icon,
  color,
  accessibilityLabel,
  mayRepeat,
  onPress,
  testID,
}: RoundButtonProps) {
  const size = rem(3) * useFontSizeMultiplier();
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      mayRepeat={mayRepeat}
      onPress={onPress}
      style={styles.target}
      testID={testID}
    >
      {({ pressed }) => (
        <View style={[styles.disc, circle(size), pressed && styles.pressed]}>
          <KsUiIcon name={icon} size={rem(1.6)} color={color} />
        </View>
      )}
    </Pressable>
  );
}

/** One or more round buttons in the right slot of a top bar, clear of the screen's edge. */
export const RoundButtonRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  // Padding, not `hitSlop`: that would overlap the next button, and browsers ignore it.
  target: { ...centred, minWidth: 44, minHeight: 44, padding: spacing['ks-spacing-xxsmall'] },
  disc: { ...centred, ...boxShadow['ks-base-box-shadow-small'], backgroundColor: colorsRaw['ks-white'] },
  pressed: { transform: [{ scale: 0.97 }] },
  row: { flexDirection: 'row', paddingRight: spacing['ks-spacing-xsmall'] },
});
