import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ChoiceLabel } from '@/kit/base/ChoiceLabel';
import type { ChoiceState } from '@/kit/base/fieldColors';
import { FocusRing } from '@/kit/base/FocusRing';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import type { Colors } from '@/theme';

const { colorsRaw } = ksUiTheme;

export type CheckboxProps = ChoiceState & {
  label?: string;
  accessibilityLabel?: string;
  onPress?: PressableProps['onPress'];
  /** Overrides the box's size, corners and colours. */
  checkboxStyles?: StyleProp<ViewStyle>;
  checkStyle?: StyleProp<TextStyle>;
  testID?: string;
};

export function Checkbox(props: CheckboxProps) {
  const { label, checked = false, modDisabled, checkboxStyles, checkStyle, testID } = props;
  const colors = useKsUiContext().themeAwareColors;
  const side = 18 * useFontSizeMultiplier();
  return (
    <Pressable
      role="checkbox"
      aria-label={props.accessibilityLabel ?? label}
      aria-checked={checked}
      disabled={modDisabled}
      onPress={props.onPress}
      style={styles.row}
    >
      {({ pressed }) => (
        <>
          <FocusRing isOn={pressed} {...tID('checkbox', { testID })}>
            <View
              style={[styles.box, { width: side, height: side }, boxColors(props, colors), checkboxStyles]}
              {...tID('checkbox.inner', { testID })}
            >
              {checked && (
                <KsUiIcon
                  name="check"
                  size={8}
                  color={colorsRaw['ks-white']}
                  style={checkStyle}
                  {...tID('checkbox.icon', { testID })}
                />
              )}
            </View>
          </FocusRing>
          {label && (
            <ChoiceLabel modDisabled={modDisabled} {...tID('checkbox.label', { testID })}>
              {label}
            </ChoiceLabel>
          )}
        </>
      )}
    </Pressable>
  );
}

function boxColors({ checked, modError, modSuccess, modDisabled }: ChoiceState, colors: Colors) {
  const fill = (borderColor: string, unchecked: string) => ({
    borderColor,
    backgroundColor: checked ? borderColor : unchecked,
  });
  if (modError) return fill(colors['ks-error-color'], colors['ks-error-fg-color']);
  if (modSuccess) return fill(colors['ks-success-color'], colors['ks-success-fg-color']);
  if (modDisabled) return fill(colorsRaw['ks-mischka'], colorsRaw['ks-white-lilac']);
  return fill(
    colors[checked ? 'ks-input-checked-background-color' : 'ks-input-unchecked-border-color'],
    colorsRaw['ks-white'],
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%' },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 3 },
});
