import { StyleSheet, View } from 'react-native';

import { KsUiTitle, SpokenText } from '@/components';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, fonts, rem, spacing, typography } from '@/theme';

import type { DescriptionProperty } from '../../descriptions';
import type { Label } from '../../texts';
import { blockStyles } from '../styles';

type Props = { title: Label; properties: DescriptionProperty[]; titleID: string; testID: string };

/** A titled block of labels with their values. */
export function DescriptionSection({ title, properties, titleID, testID }: Props) {
  return (
    <View style={blockStyles.padded}>
      <KsUiTitle variant="h4" accessibilityLabel={title.a11yLabel} {...tID(titleID)}>
        {title.value}
      </KsUiTitle>
      {properties.map(({ id, label, a11yLabel, value }) => (
        <View key={id} style={styles.section}>
          <SpokenText label={a11yLabel} style={styles.sectionTitle} {...tID('label', { testID })}>
            {label}
          </SpokenText>
          <Text style={styles.sectionBodyBold} {...tID('value', { testID })}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: spacing['ks-spacing-small'] },
  sectionTitle: {
    marginBottom: spacing['ks-spacing-xxsmall'],
    color: colorsRaw['ks-pale-sky'],
    fontFamily: fonts.normal.light,
    fontSize: typography['ks-sm-font-size'],
  },
  sectionBodyBold: {
    marginBottom: spacing['ks-spacing-xxsmall'],
    color: colors['ks-text-color'],
    fontFamily: fonts.normal.medium,
    fontSize: typography['ks-base-font-size'],
    lineHeight: rem(2.4),
  },
});
