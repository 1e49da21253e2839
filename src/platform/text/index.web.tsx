import {
  type StyleProp,
  StyleSheet,
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextInstance,
  type TextProps,
  type TextStyle,
} from 'react-native';

import { useFontScale } from '../display';
import { MAX_FONTSIZE_MULTIPLIER } from './fontScales';
import { withBreaks } from './longWords';

export { MAX_FONTSIZE_MULTIPLIER };

/** A browser has no system font scale, so the simulated phone's is applied here. */
const useScale = (cap?: number | null) =>
  Math.min(useFontScale(), (cap ?? MAX_FONTSIZE_MULTIPLIER) || Infinity);

function scaled(style: StyleProp<TextStyle>, scale: number) {
  if (scale === 1) return style;
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const grown = (size?: number) => size && size * scale;
  return [style, { fontSize: grown(fontSize), lineHeight: grown(lineHeight) }];
}

/** A browser adds the last line's ellipsis after centring the line, so it can be partly outside the text's box. */
const uncut = { overflowX: 'visible' } as TextStyle;

export function Text({ style, ...props }: TextProps & { ref?: React.Ref<TextInstance> }) {
  const scale = useScale(props.maxFontSizeMultiplier);
  const isClamped = (props.numberOfLines ?? 1) > 1;
  return (
    <NativeText {...props} style={[isClamped && uncut, scaled(style, scale)]}>
      {withBreaks(props, scale)}
    </NativeText>
  );
}

type InputProps = TextInputProps & { ref?: React.Ref<TextInputInstance> };

export function TextInput({ style, submitBehavior, ...props }: InputProps) {
  return (
    <NativeTextInput
      {...props}
      // react-native-web knows only this older prop, and would drop the focus at each Enter.
      blurOnSubmit={submitBehavior && submitBehavior === 'blurAndSubmit'}
      style={scaled(style, useScale(props.maxFontSizeMultiplier))}
    />
  );
}
