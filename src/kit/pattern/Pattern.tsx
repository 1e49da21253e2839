import { Platform, StyleSheet, View } from 'react-native';

import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { InputField, type InputFieldProps } from '@/kit/input/InputField';
import { Text } from '@/platform/text';

import { applyMask } from './applyMask';
import { formatMapping, type PatternType } from './masks';

export type PatternProps = Omit<InputFieldProps, 'onChangeText'> & {
  patternType: PatternType;
  /** The text as it shows, and the typed characters alone: send those. */
  onChangeText?: (masked: string, bare: string) => void;
};

/** An iPhone's number pad has no key that leads to the next field. */
const numberKeyboard = Platform.select({ ios: 'numbers-and-punctuation', default: 'number-pad' } as const);

/** An input that writes a number in its usual shape while it is typed. The value may be masked or bare. */
export function Pattern({ patternType, value = '', onChangeText, ...props }: PatternProps) {
  const { paragraph } = useThemeAwareObject(ksUiTheme.textStyles);
  const { format, prefix } = { prefix: '', ...formatMapping[patternType] };
  const field = (
    <InputField
      keyboardType={patternType === 'uuid' ? 'default' : numberKeyboard}
      {...props}
      value={applyMask(value, format).masked}
      onChangeText={(text) => {
        const { masked, bare } = applyMask(text, format);
        onChangeText?.(masked, bare);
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
