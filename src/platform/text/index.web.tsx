import {
  type StyleProp,
  StyleSheet,
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextProps,
  type TextStyle,
} from 'react-native';

import { useFontScale } from '../display';
import { MAX_FONTSIZE_MULTIPLIER } from './largestScale';

export { MAX_FONTSIZE_MULTIPLIER };

/** A browser has no system font scale, so the simulated phone's is applied here. */
function useScaled(style: StyleProp<TextStyle>, cap = MAX_FONTSIZE_MULTIPLIER) {
  const scale = Math.min(useFontScale(), cap || Infinity);
  if (scale === 1) return style;
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const grown = (size?: number) => size && size * scale;
  return [style, { fontSize: grown(fontSize), lineHeight: grown(lineHeight) }];
}

export function Text({ style, ...props }: TextProps & { ref?: React.Ref<NativeText> }) {
  return <NativeText {...props} style={useScaled(style, props.maxFontSizeMultiplier ?? undefined)} />;
}

export function TextInput({ style, ...props }: TextInputProps & { ref?: React.Ref<NativeTextInput> }) {
  return <NativeTextInput {...props} style={useScaled(style, props.maxFontSizeMultiplier ?? undefined)} />;
}
