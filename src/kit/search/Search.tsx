import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FieldState } from '@/kit/base/fieldColors';
import { useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { FieldButton } from '@/kit/input/FieldButton';
import { FieldRing, useFieldStyle } from '@/kit/input/fieldStyle';
import { useFocus } from '@/kit/input/useFocus';
import { TextInput } from '@/platform/text';
import { tID } from '@/shared/testId';
import { useFontSizeMultiplier } from '@/shared/useFontSizeMultiplier';

export type SearchProps = ComponentProps<typeof TextInput> &
  FieldState & {
    /** Pressing the icon clears the text. */
    modClear?: boolean;
    /** When false, the icon shows only while the field is focused or not empty. */
    showIcon?: boolean;
  };

export function Search({
  modError,
  modSuccess,
  modDisabled,
  modClear,
  showIcon = true,
  onFocus,
  onBlur,
  testID,
  ...props
}: SearchProps) {
  const { value, onChangeText } = props;
  const colors = useKsUiContext().themeAwareColors;
  const multiplier = useFontSizeMultiplier();
  const [isFocused, focusListeners] = useFocus({ onFocus, onBlur });
  const fieldStyle = useFieldStyle({ modError, modSuccess, modDisabled });
  return (
    <FieldRing isOn={isFocused}>
      <TextInput
        role="searchbox"
        editable={!modDisabled}
        placeholderTextColor={colors['ks-placeholder-color']}
        underlineColorAndroid="transparent"
        style={[
          fieldStyle,
          { height: 50 * multiplier, paddingLeft: 10 * multiplier, paddingRight: 40 * multiplier },
        ]}
        {...tID('search', { testID })}
        {...props}
        {...focusListeners}
      />
      {(showIcon || isFocused || !!value) && (
        <View style={[styles.end, { right: 15 * multiplier }, !modClear && styles.untouchable]}>
          <FieldButton disabled={!modClear || modDisabled} onPress={() => onChangeText?.('')}>
            <KsUiIcon
              name={modClear && isFocused && value ? 'close-filled' : 'search'}
              size={20}
              color={colors['ks-action-color']}
              {...tID('search.icon', { testID })}
            />
          </FieldButton>
        </View>
      )}
    </FieldRing>
  );
}

const styles = StyleSheet.create({
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  // A press reaches the field behind the icon.
  untouchable: { pointerEvents: 'none' },
});
