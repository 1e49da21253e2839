import { StyleSheet } from 'react-native';

import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { titleToKey } from '@/shared/lists';
import { tID } from '@/shared/testId';
import { spacing, typography } from '@/theme';

export type TabItemProps = Pick<PressableProps, 'onPress' | 'onLayout'> & {
  label: string;
  a11yLabel?: string;
  active?: boolean;
  /** The colour of the text and the underline. */
  color?: string;
  testID?: string;
};

export function TabItem(props: TabItemProps) {
  const { label, a11yLabel = label, active = false, color, onPress, onLayout, testID } = props;
  const { fontMedium } = useThemeAwareObject(ksUiTheme.textStyles);
  const onAccent = useKsUiContext().themeAwareColors['ks-accent-text-color'];
  const ownColor = color || onAccent;
  return (
    <Pressable
      role="tab"
      aria-label={a11yLabel}
      aria-selected={active}
      onPress={onPress}
      onLayout={onLayout}
      style={({ pressed }) => [
        styles.tab,
        pressed && { borderColor: onAccent },
        active && { borderColor: ownColor },
      ]}
      {...tID(`tab-item.${titleToKey(label)}`, { testID })}
    >
      <Text style={[fontMedium, styles.label, { color: ownColor }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: {
    minHeight: 44,
    justifyContent: 'flex-end',
    paddingBottom: spacing['ks-spacing-small'],
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  label: { fontSize: typography['ks-base-font-size'] },
});
