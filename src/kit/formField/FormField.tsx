import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldErrorContext } from '@/kit/base/fieldError';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { SectionTitle } from '@/kit/title/SectionTitle';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

import { Annotation } from './Annotation';
import { FormMessage } from './FormMessage';

const { colorsRaw, textStyles, typography } = ksUiTheme;

export type FormFieldProps = {
  /** The input. Give it the label as its accessibility label too. */
  children?: ReactNode;
  label?: ReactNode;
  /** Shown beside the label, such as "(verplicht)". */
  addon?: string;
  annotation?: string;
  annotationA11yLabel?: string;
  /** Shows while `modError` is set. */
  errorMessage?: string;
  modError?: boolean;
  /** The label beside the input instead of above it. */
  modInline?: boolean;
  /** Hides the label from screen readers, since the input has it too. Default: true. */
  accessibilityElementsHidden?: boolean;
  maxFontSizeMultiplier?: number;
  testID?: string;
};

export function FormField({
  children,
  label,
  addon,
  annotation,
  annotationA11yLabel,
  errorMessage,
  modError,
  modInline,
  accessibilityElementsHidden = true,
  maxFontSizeMultiplier,
  testID,
}: FormFieldProps) {
  const { fontRegular } = useThemeAwareObject(textStyles);
  const ids = tID('form-group', { testID });
  const errorId = useId();
  const error = modError && errorMessage ? { text: errorMessage, id: errorId } : undefined;
  return (
    <View style={modInline && styles.inline} {...ids}>
      <View
        aria-hidden={accessibilityElementsHidden}
        style={[styles.labels, modInline && styles.inlineLabels]}
      >
        {!!label && (
          <SectionTitle modFormField maxFontSizeMultiplier={maxFontSizeMultiplier} {...ids}>
            {label}
          </SectionTitle>
        )}
        {!!addon && (
          <Text maxFontSizeMultiplier={maxFontSizeMultiplier} style={[fontRegular, styles.addon]}>
            {addon.trim()}
          </Text>
        )}
      </View>
      {!!annotation && (
        <View style={styles.annotation}>
          <Annotation a11yLabel={annotationA11yLabel} textProps={{ maxFontSizeMultiplier }}>
            {annotation}
          </Annotation>
        </View>
      )}
      <FieldErrorContext value={error}>{children}</FieldErrorContext>
      {error && (
        <FormMessage
          id={error.id}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          style={styles.error}
          {...ids}
        >
          {error.text}
        </FormMessage>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inline: { flexDirection: 'row', alignItems: 'center' },
  labels: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  inlineLabels: { marginTop: 5, marginRight: 5 },
  addon: { fontSize: typography['ks-base-font-size'], lineHeight: 25, color: colorsRaw['ks-pale-sky'] },
  annotation: { marginTop: -4, marginBottom: 2 },
  error: { marginTop: 5 },
});
