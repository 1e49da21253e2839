import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiLink, KsUiTitle } from '@/components';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

export const detailId = tID('events-detail');

/** A short fact under a small grey title. `name` is for its test id. */
export const Fact = ({ name, title, children }: { name: string; title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text
      role="heading"
      {...{ 'aria-level': 3 }}
      style={styles.sectionTitle}
      {...tID(`${name}-title`, detailId)}
    >
      {title}
    </Text>
    {children}
  </View>
);

/** A longer block under a heading. */
export const Block = ({
  title,
  mark,
  children,
}: {
  title: string;
  mark?: ReactNode;
  children: ReactNode;
}) => (
  <View style={styles.sectionLarge}>
    <View style={styles.heading}>
      {!!mark && <View aria-hidden>{mark}</View>}
      <View style={styles.title}>
        <KsUiTitle variant="h4" modNoSpaceBottom {...detailId}>
          {title}
        </KsUiTitle>
      </View>
    </View>
    {children}
  </View>
);

export const Line = ({ name, modBold, children }: { name: string; modBold?: boolean; children: string }) => (
  <Text style={[styles.sectionBody, modBold && textStyles.fontMedium]} {...tID(name, detailId)}>
    {children}
  </Text>
);

export const WebLink = ({ label, onPress }: { label: string; onPress: () => unknown }) => (
  <KsUiLink icon="external" modIconAfter accessibilityLabel={label} onPress={onPress} {...detailId}>
    {label}
  </KsUiLink>
);

const styles = StyleSheet.create({
  section: { marginBottom: spacing['ks-spacing-small'] },
  sectionTitle: { ...textStyles['body-xsmall'], color: colorsRaw['ks-pale-sky'] },
  sectionLarge: { marginTop: spacing['ks-spacing-medium'] },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing['ks-spacing-xsmall'],
    marginBottom: spacing['ks-spacing-xsmall'],
  },
  title: { flexShrink: 1 },
  sectionBody: { ...textStyles.paragraph, lineHeight: rem(2.4) },
});
