import {
  PixelRatio,
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextInstance,
  type TextProps,
} from 'react-native';

import { MAX_FONTSIZE_MULTIPLIER } from './fontScales';
import { withBreaks } from './longWords';

export { MAX_FONTSIZE_MULTIPLIER };

const hasSoftHyphen = (text: unknown): boolean =>
  typeof text === 'string' ? text.includes('\u00AD') : Array.isArray(text) && text.some(hasSoftHyphen);

/** Use this for all text: it follows the system's font scale, up to the maximum. */
export function Text(props: TextProps & { ref?: React.Ref<TextInstance> }) {
  // Not a hook: a listener in every text would cost more than a missed hyphen after a change of the setting.
  const children = withBreaks(props, PixelRatio.getFontScale());
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONTSIZE_MULTIPLIER}
      // With its default, "none", Android ignores soft hyphens too.
      android_hyphenationFrequency={hasSoftHyphen(children) ? 'normal' : undefined}
      {...props}
    >
      {children}
    </NativeText>
  );
}

export function TextInput(props: TextInputProps & { ref?: React.Ref<TextInputInstance> }) {
  return <NativeTextInput maxFontSizeMultiplier={MAX_FONTSIZE_MULTIPLIER} {...props} />;
}
