import { StyleSheet, View } from 'react-native';

import { ChoiceLabel } from '@/kit/base/ChoiceLabel';
import { circle } from '@/kit/base/circle';
import type { ChoiceState } from '@/kit/base/fieldColors';
import { useFieldError } from '@/kit/base/fieldError';
import { FocusRing } from '@/kit/base/FocusRing';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import type { Colors } from '@/theme';

const white = ksUiTheme.colorsRaw['ks-white'];

export type RadioProps = ChoiceState & {
  label?: string;
  accessibilityLabel?: string;
  onPress?: PressableProps['onPress'];
  /** Hides the label. */
  modSingle?: boolean;
  testID?: string;
};

export function Radio(props: RadioProps) {
  const { label, checked = false, modDisabled, modSingle, testID } = props;
  const colors = useKsUiContext().themeAwareColors;
  const multiplier = useFontSizeMultiplier();
  const fieldError = useFieldError();
  return (
    <Pressable
      role="radio"
      aria-label={props.accessibilityLabel ?? label}
      aria-checked={checked}
      disabled={modDisabled}
      onPress={props.onPress}
      {...fieldError}
      style={styles.row}
      {...tID('radiobutton', { testID })}
    >
      {({ pressed }) => (
        <>
          <FocusRing isOn={pressed} style={{ borderRadius: 14 * multiplier }} {...tID('radio', { testID })}>
            <View style={[circle(18 * multiplier), styles.circle, circleColors(props, colors)]}>
              <View
                style={[circle(6 * multiplier), { backgroundColor: modDisabled ? 'transparent' : white }]}
                {...tID('radio.inner', { testID })}
              />
            </View>
          </FocusRing>
          {label && !modSingle && (
            <ChoiceLabel modDisabled={modDisabled} {...tID('radio.label', { testID })}>
              {label}
            </ChoiceLabel>
          )}
        </>
      )}
    </Pressable>
  );
}

function circleColors({ checked, modError, modSuccess, modDisabled }: ChoiceState, colors: Colors) {
  const filled = (color: string) => ({ borderColor: color, backgroundColor: color });
  if (modDisabled) return filled(colors['ks-input-disabled-border-color']);
  if (modSuccess) return filled(colors['ks-success-color']);
  return {
    ...(checked
      ? filled(colors['ks-input-checked-background-color'])
      : { borderColor: colors['ks-input-unchecked-border-color'], backgroundColor: white }),
    ...(modError && { borderColor: colors['ks-error-color'] }),
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%' },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
