import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiLabel } from '@/kit/second';
import { colorsRaw, spacing } from '@/theme';

export type FilterSectionProps = {
  title: string;
  a11yLabel?: string;
  children?: ReactNode;
  testID?: string;
  /** For a title whose id differs from that of the options. */
  labelTestID?: string;
};

/** A titled part of a filter sheet or of the preferences. */
export const FilterSection = ({
  title,
  a11yLabel = title,
  children,
  testID,
  labelTestID = testID,
}: FilterSectionProps) => (
  <View role="group" aria-label={a11yLabel} style={styles.section}>
    <KsUiLabel role="heading" testID={labelTestID}>
      {title}
    </KsUiLabel>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    paddingTop: spacing['ks-spacing-medium'],
    paddingBottom: spacing['ks-spacing-normal'],
    borderTopWidth: 1,
    borderTopColor: colorsRaw['ks-mischka'],
  },
});
