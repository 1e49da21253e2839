import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiIcon, KsUiMark } from '@/components';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { rem, spacing, textStyles } from '@/theme';

export const Intro = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <Text style={textStyles.paragraph} {...tID('empty.intro', { testID })}>
    {children}
  </Text>
);

/** Tells a minor why they see little or nothing. */
export const MinorNotice = (props: { text: string; a11yLabel: string; testID?: string }) => (
  <View style={styles.emptyMark} {...tID('empty.18Plus', props)}>
    <KsUiIcon name="hand-hint" size={rem(2)} />
    <KsUiMark variant="info" accessibilityLabel={props.a11yLabel} style={styles.emptyMarkText}>
      {props.text}
    </KsUiMark>
  </View>
);

const styles = StyleSheet.create({
  emptyMark: {
    flexDirection: 'row',
    gap: spacing['ks-spacing-xsmall'],
    marginTop: spacing['ks-spacing-medium'],
  },
  emptyMarkText: { flex: 1 },
});
