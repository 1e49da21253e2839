import { StyleSheet, View } from 'react-native';

import { circle } from '@/kit/base/circle';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

const sizes = {
  small: { side: 27.5, glyph: 16 },
  medium: { side: 45, glyph: 22 },
  large: { side: 57.5, glyph: 32 },
};

export type MoodIndicatorProps = {
  icon?: IconName;
  size?: keyof typeof sizes;
  checked?: boolean;
  testID?: string;
};

/** A round icon bubble, filled when selected. */
export function MoodIndicator({ icon, size = 'medium', checked, testID }: MoodIndicatorProps) {
  const action = useKsUiContext().themeAwareColors['ks-action-color'];
  const white = ksUiTheme.colorsRaw['ks-white'];
  const [foreground, background] = checked ? [white, action] : [action, white];
  return (
    <View
      style={[
        styles.bubble,
        circle(sizes[size].side * useFontSizeMultiplier()),
        { borderColor: foreground, backgroundColor: background },
      ]}
      {...tID('moodIndicator', { testID })}
    >
      {icon && <KsUiIcon name={icon} size={sizes[size].glyph} color={foreground} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
