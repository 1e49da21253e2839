import { StyleSheet, View } from 'react-native';

import { FocusRing } from '@/kit/base/FocusRing';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

import { Track } from './Track';

const { colorsRaw, textStyles, typography } = ksUiTheme;

export type SwitchProps = {
  checked?: boolean;
  onPress?: PressableProps['onPress'];
  label?: string;
  subLabel?: string;
  accessibilityLabel?: string;
  /** Read after the label. */
  subLabelAccessibilityLabel?: string;
  /** Hides the label. */
  modSingle?: boolean;
  modDisabled?: boolean;
  /** Centres the switch vertically, instead of aligning it with the first line. */
  modVerticalCenter?: boolean;
  testID?: string;
};

export function Switch(props: SwitchProps) {
  const { checked = false, accessibilityLabel, subLabelAccessibilityLabel, modDisabled, testID } = props;
  const colors = useKsUiContext().themeAwareColors;
  const { fontRegular } = useThemeAwareObject(textStyles);
  const hyphen = useHyphen();
  const multiplier = useFontSizeMultiplier();
  const disabledColor = modDisabled && { color: colors['ks-disabled-text-color'] };
  return (
    <Pressable
      role="switch"
      aria-label={[accessibilityLabel, subLabelAccessibilityLabel].filter(Boolean).join('- ')}
      aria-checked={checked}
      disabled={modDisabled}
      onPress={props.onPress}
      style={styles.row}
      {...tID('switch', { testID })}
    >
      {({ pressed }) => (
        <>
          {!props.modSingle && (
            <View style={styles.texts}>
              <Text style={[fontRegular, styles.label, disabledColor]}>{hyphen(props.label)}</Text>
              {props.subLabel && (
                <Text style={[fontRegular, styles.subLabel, disabledColor]}>{props.subLabel}</Text>
              )}
            </View>
          )}
          <FocusRing
            isOn={pressed}
            style={[{ borderRadius: 16 * multiplier }, !props.modVerticalCenter && styles.atFirstLine]}
          >
            <Track isOn={checked} testID={testID} />
          </FocusRing>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 15 },
  texts: { flex: 1 },
  label: { fontSize: typography['ks-large-font-size'], lineHeight: 22, color: colorsRaw['ks-mine-shaft'] },
  subLabel: { fontSize: typography['ks-base-font-size'], lineHeight: 20, color: colorsRaw['ks-pale-sky'] },
  atFirstLine: { alignSelf: 'flex-start' },
});
