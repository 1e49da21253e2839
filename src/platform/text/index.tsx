import {
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';

import { MAX_FONTSIZE_MULTIPLIER } from './largestScale';

export { MAX_FONTSIZE_MULTIPLIER };

/** Use this for all text: it follows the system's font scale, up to the maximum. */
export function Text(props: TextProps & { ref?: React.Ref<NativeText> }) {
  return <NativeText maxFontSizeMultiplier={MAX_FONTSIZE_MULTIPLIER} {...props} />;
}

export function TextInput(props: TextInputProps & { ref?: React.Ref<NativeTextInput> }) {
  return <NativeTextInput maxFontSizeMultiplier={MAX_FONTSIZE_MULTIPLIER} {...props} />;
}
