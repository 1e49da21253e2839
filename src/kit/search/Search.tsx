import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FieldState } from '@/kit/base/fieldColors';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { FieldButton } from '@/kit/input/FieldButton';
import { FieldRing, useFieldStyle } from '@/kit/input/fieldStyle';
import { useFocus } from '@/kit/input/useFocus';
import { Text, TextInput } from '@/platform/text';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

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
  const { value, placeholder, onChangeText } = props;
  const colors = useKsUiContext().themeAwareColors;
  const multiplier = useFontSizeMultiplier();
  const [isFocused, focusListeners] = useFocus({ onFocus, onBlur });
  const fieldStyle = useFieldStyle({ modError, modSuccess, modDisabled });
  const { fontRegular } = useThemeAwareObject(ksUiTheme.textStyles);
  const hintColor = colors['ks-placeholder-color'];
  const box = { minHeight: 50 * multiplier, paddingLeft: 10 * multiplier, paddingRight: 40 * multiplier };
  // An input cuts its placeholder at one line. Large text gets a copy that wraps and sets the field's height.
  const wrapsPlaceholder = useIsTextLarge() && !!placeholder && value !== undefined;
  return (
    <FieldRing isOn={isFocused}>
      <TextInput
        role="searchbox"
        editable={!modDisabled}
        placeholderTextColor={wrapsPlaceholder ? 'transparent' : hintColor}
        underlineColorAndroid="transparent"
        style={[fieldStyle, box, wrapsPlaceholder ? styles.behind : { height: box.minHeight }]}
        {...tID('search', { testID })}
        {...props}
        {...focusListeners}
      />
      {wrapsPlaceholder && (
        <View
          aria-hidden
          style={[
            box,
            !showIcon && { paddingRight: box.paddingLeft },
            styles.hint,
            styles.untouchable,
            !!value && styles.invisible,
          ]}
        >
          <Text style={[fontRegular, styles.hintText, { color: hintColor }]}>{placeholder}</Text>
        </View>
      )}
      {(showIcon || !!value || (isFocused && !wrapsPlaceholder)) && (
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
  // Inside the padding of the ring.
  behind: { position: 'absolute', top: 2, right: 2, bottom: 2, left: 2 },
  hint: { justifyContent: 'center', paddingVertical: ksUiTheme.spacing['ks-spacing-xxsmall'] },
  hintText: { fontSize: ksUiTheme.typography['ks-base-font-size'], lineHeight: 19 },
  invisible: { opacity: 0 },
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  // A press reaches the field behind the icon.
  untouchable: { pointerEvents: 'none' },
});
