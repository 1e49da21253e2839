import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiTitle } from '@/components';
import { colorsRaw, rem, spacing } from '@/theme';

type Props = { title: string; a11yLabel: string; children: ReactNode; testID?: string };

/** A titled block of home around another feature's entry tile. */
export const Section = ({ title, a11yLabel, children, testID }: Props) => (
  <View style={styles.section}>
    <KsUiTitle variant="h4" accessibilityLabel={a11yLabel} testID={testID}>
      {title}
    </KsUiTitle>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    padding: spacing['ks-spacing-small'],
    paddingBottom: rem(3.2),
    backgroundColor: colorsRaw['ks-white'],
  },
});
