import { useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { FormMessage } from '@/kit/formField/FormMessage';
import { InputField, type InputFieldProps } from '@/kit/input/InputField';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';

import { EditFieldTitle } from './EditFieldTitle';
import { ValueRow } from './ValueRow';

export type EditFieldProps = Pick<
  InputFieldProps,
  'ref' | 'value' | 'onChangeText' | 'onBlur' | 'onSubmitEditing' | 'testID'
> & {
  title?: string;
  /** Shown after the title, such as "(verplicht)". */
  optionalTitle?: string;
  /** Screen readers read this instead of the two titles. */
  a11yLabel?: string;
  /** When it is a string, it is shown below the field. */
  modError?: string | boolean;
  modDisabled?: boolean;
  modCompact?: boolean;
  /** Always in edit mode. */
  modEditing?: boolean;
  /** Starts in edit mode when there is no value. */
  modFirstOnFocus?: boolean;
  /** Shows an empty box when there is no value. */
  modEmptyBox?: boolean;
  alignItems?: ViewStyle['alignItems'];
};

/** A value that turns into an input when pressed, until the input loses focus. */
export function EditField({ ref, ...props }: EditFieldProps) {
  const { title, optionalTitle, value = '', modError, testID } = props;
  const label = props.a11yLabel ?? [title, optionalTitle].filter(Boolean).join(' ');
  const opensItself = !!props.modFirstOnFocus && !value;
  const [isEditing, { on, off }] = useBoolean(opensItself);
  useEffect(() => {
    if (opensItself) on();
  }, [opensItself, on]);

  return (
    <View>
      {isEditing || props.modEditing ? (
        <View style={styles.input}>
          <EditFieldTitle {...{ title, optionalTitle, testID }} />
          <InputField
            ref={ref}
            accessibilityLabel={label}
            autoCapitalize="none"
            autoCorrect={false}
            autoFocus={isEditing}
            returnKeyType="done"
            value={value}
            onChangeText={props.onChangeText}
            onSubmitEditing={props.onSubmitEditing}
            onBlur={(event) => {
              props.onBlur?.(event);
              off();
            }}
            modError={!!modError}
            style={styles.high}
            {...tID('active', { testID })}
          />
        </View>
      ) : (
        <ValueRow {...props} label={label} onPress={on} />
      )}
      {typeof modError === 'string' && modError && (
        <FormMessage style={styles.error} {...tID('edit-input-field.errorMessage', { testID })}>
          {modError}
        </FormMessage>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  input: { paddingVertical: 15 },
  high: { minHeight: 50 },
  error: { marginTop: 5 },
});
