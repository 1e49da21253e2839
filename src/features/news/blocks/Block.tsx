import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiTitle } from '@/components';
import { Text } from '@/platform/text';
import { spacing, textStyles } from '@/theme';

import type { NewsStory, StoryOf } from '../article';

export type BlockProps<Type extends NewsStory['type']> = { story: StoryOf<Type>; testID?: string };

/** The column that wraps every block of an article. */
export const Block = ({
  title,
  children,
  testID,
}: {
  title?: string;
  children: ReactNode;
  testID?: string;
}) => (
  <View style={styles.block} testID={testID}>
    {!!title && (
      <KsUiTitle variant="h2" modNoSpaceBottom testID={testID}>
        {title}
      </KsUiTitle>
    )}
    {children}
  </View>
);

export const Caption = ({ text, testID }: { text?: string; testID?: string }) =>
  text ? (
    <Text style={textStyles['body-xsmall']} testID={testID}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  block: { gap: spacing['ks-spacing-xsmall'], marginTop: spacing['ks-spacing-small'] },
});
