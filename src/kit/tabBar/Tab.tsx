import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { LANDSCAPE_WIDTH } from '@/config/constants';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing } from '@/theme';

export type TabIcon = { name: IconName; size?: number };

type TabProps = Pick<PressableProps, 'aria-label' | 'onPress' | 'onLongPress'> & {
  icon?: TabIcon;
  label: string;
  badge?: string | number;
  isSelected: boolean;
  testID?: string;
};

/** Five tabs fill the bar's width, so their labels and icons ignore the font scale. */
export function Tab({ icon, label, badge, isSelected, testID, ...press }: TabProps) {
  const colors = useKsUiContext().themeAwareColors;
  const { fontMedium } = useThemeAwareObject(ksUiTheme.textStyles);
  const color = isSelected ? colors['ks-text-color'] : colors['ks-action-tertiary-color'];
  // A split-screen window can be landscape and still too narrow.
  const { width } = useWindowDimensions();
  const isSideBySide = useIsLandscape() && width > LANDSCAPE_WIDTH;

  return (
    <Pressable
      {...press}
      role="button"
      aria-selected={isSelected}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
      {...tID('pressable', { testID })}
    >
      <View style={[styles.content, isSideBySide && styles.contentInLandscape]}>
        <Text
          maxFontSizeMultiplier={1}
          numberOfLines={1}
          style={[fontMedium, styles.label, { color }]}
          {...tID('pressable.label', { testID })}
        >
          {label}
        </Text>
        <View style={styles.icon}>
          {icon && (
            <KsUiIcon
              name={icon.name}
              size={icon.size ?? rem(2.4)}
              color={color}
              disableFontSizeScaling
              {...tID('pressable.icon', { testID })}
            />
          )}
          {!!badge && (
            <View style={[styles.badge, { backgroundColor: colors['ks-error-color'] }]}>
              <Text
                maxFontSizeMultiplier={1}
                style={[fontMedium, styles.badgeText]}
                {...tID('pressable.badge', { testID })}
              >
                {badge}
              </Text>
            </View>
          )}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', paddingTop: rem(1.2) },
  pressed: { opacity: 0.8 },
  // The label comes first, as in the tab's name.
  content: { maxWidth: '100%', flexDirection: 'column-reverse', alignItems: 'center' },
  contentInLandscape: { flexDirection: 'row-reverse', gap: spacing['ks-spacing-xsmall'] },
  icon: { height: rem(2.4), justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -2,
    right: -7,
    minWidth: 15,
    height: 15,
    borderRadius: 7.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgeText: { color: colorsRaw['ks-white'], fontSize: 10, lineHeight: 12 },
  label: { flexShrink: 1, maxWidth: '100%', fontSize: 10, textTransform: 'uppercase' },
});
