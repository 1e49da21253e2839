/*
 * Holds the look that fields have in common: a hook that builds the style of the control itself,
 * and a ring to wrap around it that shows focus.
 */
import { StyleSheet, type ViewProps } from 'react-native';

import { type FieldState, useFieldColors } from '@/kit/base/fieldColors';
import { FocusRing } from '@/kit/base/FocusRing';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';

const { colorsRaw, form, textStyles, typography } = ksUiTheme;

/** The style shared by inputs, search fields and selects. */
export function useFieldStyle(state: FieldState, borderColor: string = colorsRaw['ks-regent-gray']) {
  const color = useKsUiContext().themeAwareColors['ks-text-color'];
  const { fontRegular } = useThemeAwareObject(textStyles);
  // The state's colours come last, so a border colour they set replaces the one passed in.
  return [fontRegular, styles.field, { borderColor, color }, useFieldColors(state)];
}

/**
 * `isOn` goes on to `FocusRing` and also turns on the white background. The caller's style comes
 * last, so it can undo the minimum width.
 */
export function FieldRing({ style, ...props }: ViewProps & { isOn: boolean }) {
  return <FocusRing {...props} style={[styles.ring, props.isOn && styles.focused, style]} />;
}

const styles = StyleSheet.create({
  field: {
    borderWidth: 1,
    borderRadius: form['ks-form-border-radius'],
    backgroundColor: colorsRaw['ks-white'],
    fontSize: typography['ks-base-font-size'],
    // `FieldRing` replaces the browser's focus outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  ring: { minWidth: '50%' },
  focused: { backgroundColor: colorsRaw['ks-white'] },
});
