import { StyleSheet, type TextProps } from 'react-native';

import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

const { spacing, textStyles, typography } = ksUiTheme;

export type SectionTitleProps = TextProps & {
  /** Its segment of the test id. */
  idPart?: string;
  modMarginBottom?: boolean;
  /** The label of a form field. */
  modFormField?: boolean;
};

/** A small caption above a group of content. */
export function SectionTitle({
  idPart = 'section-title',
  modMarginBottom,
  modFormField,
  testID,
  children,
  ...props
}: SectionTitleProps) {
  const color = useKsUiContext().themeAwareColors['ks-alt-text-color'];
  const { fontMedium } = useThemeAwareObject(textStyles);
  const hyphen = useHyphen(16);
  return (
    <Text
      style={[
        fontMedium,
        styles.caption,
        { color },
        modMarginBottom && styles.spaceBelow,
        modFormField && styles.fieldLabel,
      ]}
      {...tID(idPart, { testID })}
      {...props}
    >
      {/* Screen readers mispronounce soft hyphens, but they skip a field's label anyway. */}
      {modFormField ? hyphen(children) : children}
    </Text>
  );
}

const styles = StyleSheet.create({
  caption: {
    minWidth: 0,
    fontSize: typography['ks-xs-font-size'],
    lineHeight: 16,
    textTransform: 'uppercase',
    letterSpacing: 1,
    marginRight: spacing['ks-spacing-xxsmall'],
    marginBottom: spacing['ks-spacing-xxsmall'],
  },
  spaceBelow: { marginBottom: spacing['ks-spacing-small'] },
  fieldLabel: {
    fontSize: typography['ks-base-font-size'],
    lineHeight: 24,
    textTransform: 'none',
    letterSpacing: 0,
  },
});
