import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { InputField, type InputFieldProps } from '@/kit/input/InputField';
import { Text } from '@/platform/text';

import { applyMask } from './applyMask';
import { formatMapping, type PatternType } from './masks';

export type PatternProps = Omit<InputFieldProps, 'onChangeText'> & {
  patternType: PatternType;
  /** Receives the masked text and the raw characters. Submit the raw ones. */
  onChangeText?: (masked: string, bare: string) => void;
};

/** An iPhone's number pad has no key that leads to the next field. */
const numberKeyboard = Platform.select({ ios: 'numbers-and-punctuation', default: 'number-pad' } as const);

/** A masked input. The value may be masked or raw. */
export function Pattern({ patternType, value = '', onChangeText, onBlur, ...props }: PatternProps) {
  const { paragraph } = useThemeAwareObject(ksUiTheme.textStyles);
  const { format, prefix } = { prefix: '', ...formatMapping[patternType] };
  const { masked, bare } = applyMask(value, format);
  // An edit in the middle is masked on blur; masking it earlier would move the cursor.
  const [correction, setCorrection] = useState('');
  const text = correction && applyMask(correction, format).bare === bare ? correction : masked;

  const change = (typed: string) => {
    const isAtEnd = typed.startsWith(text) || text.startsWith(typed);
    setCorrection(isAtEnd ? '' : typed);
    const next = applyMask(typed, format);
    onChangeText?.(next.masked, next.bare);
  };
  const field = (
    <InputField
      keyboardType={patternType === 'uuid' ? 'default' : numberKeyboard}
      {...props}
      value={text}
      onChangeText={change}
      onBlur={(event) => {
        setCorrection('');
        onBlur?.(event);
      }}
    />
  );
  if (!prefix) return field;
  return (
    <View style={styles.row}>
      <Text style={paragraph}>{prefix}</Text>
      <View style={styles.field}>{field}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  field: { flex: 1 },
});
