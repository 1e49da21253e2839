import {
  PixelRatio,
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';

import { MAX_FONTSIZE_MULTIPLIER } from './largestScale';
import { withBreaks } from './longWords';

export { MAX_FONTSIZE_MULTIPLIER };

/** Use this for all text: it follows the system's font scale, up to the maximum. */
export function Text(props: TextProps & { ref?: React.Ref<NativeText> }) {
  // Not a hook: a listener in every text would cost more than a missed hyphen after a change of the setting.
  const children = withBreaks(props, PixelRatio.getFontScale());
  return (
    <NativeText maxFontSizeMultiplier={MAX_FONTSIZE_MULTIPLIER} {...props}>
      {children}
    </NativeText>
  );
}

export function TextInput(props: TextInputProps & { ref?: React.Ref<NativeTextInput> }) {
  return <NativeTextInput maxFontSizeMultiplier={MAX_FONTSIZE_MULTIPLIER} {...props} />;
}
