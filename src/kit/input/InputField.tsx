/*
 * Renders a text input inside a focus ring, with an optional loader or clear button over its right
 * end. `useFocus` supplies the focus state, which drives the ring, the border of a large field and
 * the clear button. The text itself isn't stored here: value and change handler pass straight
 * through to `TextInput`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FieldState } from '@/kit/base/fieldColors';
import { useFieldError } from '@/kit/base/fieldError';
import { useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Loader } from '@/kit/loader/Loader';
import { TextInput } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

import { type Joined, joinedCorners } from './corners';
import { FieldButton } from './FieldButton';
import { FieldRing, useFieldStyle } from './fieldStyle';
import { useFocus } from './useFocus';

export type InputFieldProps = ComponentProps<typeof TextInput> &
  FieldState &
  Joined & {
    /**
     * A large field shows focus by a thicker, coloured border; a normal one by the ring around it.
     */
    size?: 'normal' | 'large';
    /** Shows a clear button while the field has focus. */
    onPressClearValue?: () => void;
    /** A narrow field, for a few characters. */
    modSmall?: boolean;
    /**
     * Allows several lines and sets a fixed height of 98 times the font size multiplier.
     */
    modTextarea?: boolean;
    modLoading?: boolean;
  };

export function InputField({
  modError,
  modSuccess,
  modDisabled,
  modBorderLeftRadius,
  modBorderRightRadius,
  size = 'normal',
  onPressClearValue,
  modSmall,
  modTextarea,
  modLoading,
  onFocus,
  onBlur,
  style,
  testID,
  ...props
}: InputFieldProps) {
  const colors = useKsUiContext().themeAwareColors;
  const multiplier = useFontSizeMultiplier();
  // Spread before `props`, so a caller can still override what it provides.
  const fieldError = useFieldError();
  // The caller's `onFocus` and `onBlur` are taken out of `props` and handed to the hook. Its
  // listeners are spread after `props`, so nothing there can replace them and stop the focus
  // tracking.
  const [isFocused, focusListeners] = useFocus({ onFocus, onBlur });
  const isLarge = size === 'large';
  const border = isLarge && isFocused ? 'ks-input-focus-outline-color' : 'ks-input-border-color';
  const fieldStyle = useFieldStyle({ modError, modSuccess, modDisabled }, colors[border]);
  // Applied to both the ring and the input, so that their outlines have the same shape.
  const corners = joinedCorners({ modBorderLeftRadius, modBorderRightRadius });
  // Capitals and corrections would spoil an address while it is typed. Both settings come before
  // `props`, so they are defaults.
  const isEmail = props.keyboardType === 'email-address';

  // The minimum height follows the font but never drops below the base size: at a multiplier of
  // 1.2 a normal field gets 42 and a large one stays at 48, at 1.5 both get 52.5. The right
  // padding of 46 is there even without focus, so the text doesn't shift when the clear button
  // appears. That button takes 16 for its inset and 20 for its width, which leaves 10 between it
  // and the text.
  return (
    <FieldRing isOn={isFocused && !isLarge} style={[corners, modSmall && styles.smallRing]}>
      <TextInput
        accessibilityLiveRegion="assertive"
        aria-invalid={!!modError}
        autoCapitalize={isEmail ? 'none' : 'sentences'}
        autoCorrect={!isEmail}
        editable={!modDisabled}
        hitSlop={5}
        multiline={modTextarea}
        placeholderTextColor={colors['ks-placeholder-color']}
        underlineColorAndroid="transparent"
        {...fieldError}
        {...props}
        {...focusListeners}
        style={[
          fieldStyle,
          styles.input,
          { minHeight: Math.max(isLarge ? 48 : 35, 35 * multiplier) },
          isLarge && [styles.large, isFocused && styles.largeFocused],
          modSmall && { width: 60 * multiplier },
          corners,
          modTextarea && [styles.textarea, { height: 98 * multiplier }],
          onPressClearValue && { paddingRight: 46 },
          style,
        ]}
        {...tID('text-input-field', { testID })}
      />
      {modLoading && (
        <View style={[styles.atEnd, styles.untouchable]}>
          <Loader modInline modSmall />
        </View>
      )}
      {onPressClearValue && isFocused && (
        <View style={styles.atEnd}>
          <FieldButton
            onPress={onPressClearValue}
            style={({ pressed }) => [
              styles.clear,
              { backgroundColor: colors[pressed ? 'ks-action-color-30' : 'ks-action-color-10'] },
            ]}
          >
            <KsUiIcon name="close" size={10} color={colors['ks-action-color']} />
          </FieldButton>
        </View>
      )}
    </FieldRing>
  );
}

/**
 * A large field's border and padding add up to 17 on each side in both states: 1 + 16 without
 * focus, 2 + 15 with it. `smallRing` lifts the ring's minimum width of 50%, which would keep a
 * narrow field wide. `untouchable` lets touches on the loader reach the input.
 */
const styles = StyleSheet.create({
  input: { paddingHorizontal: 10 },
  large: { paddingHorizontal: 16 },
  // The border grows inwards, so that the content doesn't shift.
  largeFocused: { borderWidth: 2, paddingHorizontal: 15 },
  smallRing: { minWidth: 0, alignSelf: 'flex-start' },
  textarea: { paddingVertical: 8, textAlignVertical: 'top' },
  atEnd: { position: 'absolute', top: 0, right: 16, bottom: 0, justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  clear: { padding: 5, borderRadius: 20 },
});
