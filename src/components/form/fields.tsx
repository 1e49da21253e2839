import { parseISO } from 'date-fns/parseISO';
import type { ComponentProps, ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';
import { Platform, StyleSheet, View } from 'react-native';

import { SecondDatePicker } from '@/kit/datePicker/second';
import { FormField } from '@/kit/formField/FormField';
import { InputField, type InputFieldProps } from '@/kit/input/InputField';
import type { PatternType } from '@/kit/pattern/masks';
import { Pattern } from '@/kit/pattern/Pattern';
import { RadioGroup } from '@/kit/radio/RadioGroup';
import { formatISODate } from '@/shared/dates';
import { spacing } from '@/theme';

import { type FieldName, type Form, useField } from './useForm';

type FieldProps<Values extends FieldValues> = {
  form: Form<Values>;
  name: FieldName<Values>;
  label: string;
  /** Shown after the label, such as "(verplicht)". */
  addon?: string;
  /** Of the group around label, control and message; `testID` is that of the control. */
  fieldTestID?: string;
};

type GroupProps = Pick<FieldProps<FieldValues>, 'label' | 'addon' | 'fieldTestID'> & {
  error?: string;
  /** Screen readers read the label before the control, instead of with it. */
  isLabelSpoken?: boolean;
  children: ReactNode;
};

/** Label, control and error message, with the gap to the next field. For controls bound with `useField`. */
export function FormGroup({ label, addon, error, isLabelSpoken, fieldTestID, children }: GroupProps) {
  return (
    <View style={styles.group}>
      <FormField
        label={label}
        addon={addon}
        modError={!!error}
        errorMessage={error}
        accessibilityElementsHidden={isLabelSpoken ? false : undefined}
        testID={fieldTestID}
      >
        {children}
      </FormField>
    </View>
  );
}

const accessibleName = (label: string, addon?: string) => (addon ? `${label} ${addon.trim()}` : label);

type TextFieldProps<Values extends FieldValues> = FieldProps<Values> &
  Omit<InputFieldProps, 'value' | 'onChangeText' | 'onBlur' | 'modError' | 'ref'> & {
    /** The field that the return key moves the focus to. */
    next?: FieldName<Values>;
    /** Masks the input. The field holds the text as it is shown. */
    pattern?: PatternType;
  };

/** A text input bound to a field. Other props go to the input. */
export function FormTextField<Values extends FieldValues>(props: TextFieldProps<Values>) {
  const { form, name, label, addon, fieldTestID, next, pattern, ...inputProps } = props;
  const { value, error, onChange, onBlur, inputRef } = useField(form, name);
  const input = {
    accessibilityLabel: accessibleName(label, addon),
    ...(next && {
      returnKeyType: 'next' as const,
      // Keeps the keyboard open between the two fields.
      submitBehavior: 'submit' as const,
      onSubmitEditing: () => form.focus(next),
    }),
    ...inputProps,
    ref: inputRef,
    value: value ?? '',
    onChangeText: (text: string) => onChange(text as typeof value),
    onBlur,
    modError: !!error,
  };
  return (
    <FormGroup label={label} addon={addon} error={error} fieldTestID={fieldTestID}>
      {pattern ? <Pattern {...input} patternType={pattern} /> : <InputField {...input} />}
    </FormGroup>
  );
}

type DateFieldProps<Values extends FieldValues> = FieldProps<Values> &
  Pick<
    ComponentProps<typeof SecondDatePicker>,
    'minimumDate' | 'maximumDate' | 'initialDate' | 'accessibilityLabel' | 'testID'
  > & { onPicked?: () => void };

/** A date picker bound to a field that holds "yyyy-MM-dd". */
export function FormDateField<Values extends FieldValues>(props: DateFieldProps<Values>) {
  const { form, name, label, addon, fieldTestID, onPicked, ...pickerProps } = props;
  const { value, error, onChange, onBlur, inputRef } = useField(form, name);
  return (
    <FormGroup label={label} addon={addon} error={error} fieldTestID={fieldTestID}>
      <SecondDatePicker
        accessibilityLabel={accessibleName(label, addon)}
        {...pickerProps}
        ref={inputRef}
        inputDate={value ? parseISO(value) : null}
        setInputDate={(date) => {
          onChange(formatISODate(date) as typeof value);
          onPicked?.();
        }}
        onBlur={onBlur}
        modError={!!error}
      />
    </FormGroup>
  );
}

type RadioFieldProps<Values extends FieldValues> = FieldProps<Values> & {
  options: { label: string; value: string }[];
};

/** Radio buttons bound to a field. */
export function FormRadioField<Values extends FieldValues>(props: RadioFieldProps<Values>) {
  const { form, name, label, addon, fieldTestID, options } = props;
  const { value, error, onChange } = useField(form, name);
  return (
    // An iPhone says no label of a group.
    <FormGroup {...{ label, addon, error, fieldTestID }} isLabelSpoken={Platform.OS === 'ios'}>
      <RadioGroup
        accessibilityLabel={accessibleName(label, addon)}
        radios={options.map((option) => ({
          label: option.label,
          checked: option.value === value,
          modError: !!error,
          onPress: () => onChange(option.value as typeof value),
        }))}
      />
    </FormGroup>
  );
}

const styles = StyleSheet.create({ group: { marginBottom: spacing['ks-spacing-small'] } });
