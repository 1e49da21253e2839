import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer } from '@/kit/core';
import { KsUiLink, KsUiTitle } from '@/kit/second';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

export type EmptyPageProps = {
  illustration: ReactNode;
  /** Overlaps the top right of the illustration. */
  badge?: ReactNode;
  title: string;
  body?: string;
  /** Ends the body's sentence, as in "Pas de filter aan of wis alle filters". */
  link?: { label: string; onPress: () => void; testID?: string };
  children?: ReactNode;
  testID?: string;
  /** In place of the body's default id, "body" below `testID`. */
  bodyTestID?: string;
};

/** A page's empty state. It doesn't scroll: put it in a scroll view or a list. */
export function EmptyPage(props: EmptyPageProps) {
  const { illustration, badge, title, body, link, children, testID, bodyTestID } = props;
  return (
    <View style={styles.emptyContainer}>
      <KsUiContainer style={styles.content}>
        <View aria-hidden style={styles.emptyIllustration}>
          {illustration}
          {!!badge && <View style={styles.emptyAddon}>{badge}</View>}
        </View>
        <KsUiTitle variant="h4" accessibilityLabel={title} testID={testID}>
          {title}
        </KsUiTitle>
        {(body || link) && (
          <Text style={textStyles.paragraph} {...(bodyTestID ? tID(bodyTestID) : tID('body', { testID }))}>
            {body && link ? `${body.trimEnd()} ` : body}
            {link && (
              <KsUiLink
                modInline
                accessibilityRole="button"
                accessibilityLabel={link.label}
                onPress={link.onPress}
                testID={link.testID ?? testID}
              >
                {link.label}
              </KsUiLink>
            )}
          </Text>
        )}
        {children}
      </KsUiContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  emptyContainer: {
    flexGrow: 1,
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
  content: { padding: spacing['ks-spacing-small'] },
  emptyIllustration: { alignSelf: 'flex-start', marginBottom: spacing['ks-spacing-small'] },
  emptyAddon: { position: 'absolute', top: 0, right: -rem(2.4) },
});
