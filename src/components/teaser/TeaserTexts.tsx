/*
 * Renders the title, subtitle and custom content that Teaser and NewsTeaser have in common. It
 * returns a fragment, so the parent's view decides the placement and the outer margins.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, fonts, rem, spacing, typography } from '@/theme';

export type TeaserTextsProps = {
  title: string;
  subtitle?: string;
  /** Custom content below the texts. */
  subSection?: ReactNode;
};

type Props = TeaserTextsProps & {
  /**
   * Applied after the base title style, so it wins: NewsTeaser enlarges its title this way, and
   * passes false to keep the base size.
   */
  titleStyle?: StyleProp<TextStyle>;
  /** The prefix of the test ids. */
  id: 'teaser' | 'news-teaser';
  testID?: string;
};

/**
 * The prefix keeps the test ids of the two teasers apart: "teaser" leads to "teaser.title" and
 * "news-teaser" to "news-teaser.title". The caller's testID goes along to tID.
 */
export const TeaserTexts = ({ title, subtitle, subSection, titleStyle, id, testID }: Props) => (
  <>
    <Text style={[styles.title, titleStyle]} {...tID(`${id}.title`, { testID })}>
      {title}
    </Text>
    {subtitle && (
      <Text style={styles.subtitle} {...tID(`${id}.subtitle`, { testID })}>
        {subtitle}
      </Text>
    )}
    {!!subSection && (
      <View style={styles.detail} {...tID(`${id}.subsection`, { testID })}>
        {subSection}
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  title: {
    fontFamily: fonts.normal.medium,
    fontSize: typography['ks-base-font-size'],
    lineHeight: rem(1.92),
    color: colors['ks-text-color'],
  },
  subtitle: {
    marginTop: spacing['ks-spacing-xxsmall'],
    fontFamily: fonts.normal.regular,
    fontSize: typography['ks-sm-font-size'],
    lineHeight: rem(1.68),
    color: colorsRaw['ks-pale-sky'],
  },
  detail: { flexDirection: 'row', paddingTop: spacing['ks-spacing-small'] },
});
