/*
 * Small form controls shared by the debug modals. `Field` sets a label above its children and a
 * note below them, `TextField` builds on it, and `Choices` makes a checkbox list out of plain
 * strings. None of them keeps the value it shows: values come in as props and changes go out
 * through callbacks.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiButton, KsUiCheckboxGroup, KsUiFormField, KsUiInputField, useAction } from '@/components';
import { Text } from '@/platform/text';
import { colorsRaw, spacing, textStyles } from '@/theme';

import { toggleSorted } from '../inputs';

type ButtonProps = Pick<
  ComponentProps<typeof KsUiButton>,
  'variant' | 'modDisabled' | 'accessibilityLabel'
> & {
  label: string;
  /**
   * `unknown` admits handlers that return a promise or a dispatch result.
   */
  onPress: () => unknown;
};

export function DebugButton({ label, onPress, ...props }: ButtonProps) {
  const { run } = useAction(onPress);
  return (
    <KsUiButton modBlock modLarge onPress={run} {...props}>
      {label}
    </KsUiButton>
  );
}

export const Note = ({ children }: { children: ReactNode }) => (
  <Text style={[textStyles['body-xsmall'], styles.note]}>{children}</Text>
);

type FieldProps = { label: string; note?: string };

/**
 * The `!!` turns an empty note into `false`, as React Native doesn't accept a bare string inside a
 * `View`.
 */
export const Field = ({ label, note, children }: FieldProps & { children: ReactNode }) => (
  <View style={styles.field}>
    <KsUiFormField label={label}>{children}</KsUiFormField>
    {!!note && <Note>{note}</Note>}
  </View>
);

/**
 * `input` is spread last, so a caller can replace the defaults set before it.
 */
export const TextField = ({ label, note, ...input }: FieldProps & ComponentProps<typeof KsUiInputField>) => (
  <Field label={label} note={note}>
    <KsUiInputField accessibilityLabel={label} autoCapitalize="none" autoCorrect={false} {...input} />
  </Field>
);

type ChoicesProps = { values: string[]; selection: string[]; onChange: (selection: string[]) => void };

export const Choices = ({ values, selection, onChange }: ChoicesProps) => (
  <KsUiCheckboxGroup
    modBlock
    checkboxes={values.map((value) => ({
      label: value,
      accessibilityLabel: value,
      checked: selection.includes(value),
      // Hands over the complete new list, not just the value that changed.
      onPress: () => onChange(toggleSorted(selection, value)),
    }))}
  />
);

const styles = StyleSheet.create({
  field: { gap: spacing['ks-spacing-xxsmall'] },
  note: { color: colorsRaw['ks-pale-sky'] },
});
