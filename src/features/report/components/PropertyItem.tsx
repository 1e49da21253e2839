import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiIcon, Pressable } from '@/components';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, rem, spacing, textStyles } from '@/theme';

import { type ContactDetails, contactLines } from '../contact';

type Props = {
  label: string;
  a11yLabel?: string;
  a11yHint?: string;
  value: ReactNode;
  onPress?: () => void;
  testID?: string;
};

/** A row of a summary. It has no label of its own, so that screen readers read the value too. */
export function PropertyItem({ label, a11yLabel, a11yHint, value, onPress, testID }: Props) {
  const content = (
    <View style={styles.content}>
      <Text accessibilityLabel={a11yLabel} style={[textStyles['body-xsmall'], styles.label]}>
        {label}
      </Text>
      {typeof value === 'string' ? <PropertyText>{value}</PropertyText> : value}
    </View>
  );
  if (!onPress) {
    return (
      <View accessible style={styles.row} testID={testID}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      hint={a11yHint}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      testID={testID}
    >
      {content}
      <KsUiIcon name="pencil" size={rem(1.8)} color={colors['ks-action-color']} />
    </Pressable>
  );
}

type TextProps = { children: ReactNode; isBold?: boolean; testID?: string };

export const PropertyText = ({ isBold, ...props }: TextProps) => (
  <Text style={[textStyles['body-small'], isBold && textStyles.fontBold]} {...props} />
);

export const ContactSummary = ({ contact }: { contact: ContactDetails }) =>
  contactLines(contact).map(([id, line]) => (
    <PropertyText key={id} {...tID(`property.${id}`)}>
      {line}
    </PropertyText>
  ));

/** The rows start right below the step's own divider. */
export const Summary = ({ children }: { children: ReactNode }) => (
  <View style={styles.summary}>{children}</View>
);

const styles = StyleSheet.create({
  summary: { marginTop: rem(-2.8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacing['ks-spacing-small'],
    paddingTop: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-xsmall'],
  },
  pressed: { opacity: 0.7 },
  content: { flex: 1 },
  label: { marginBottom: spacing['ks-spacing-xxsmall'], color: colorsRaw['ks-pale-sky'] },
});
