/*
 * Lays out a white block with a header, the caller's content and an optional link at the bottom
 * right. The content is whatever the caller passes as children, so a message for an empty list can
 * take the place of the teasers. The block fetches nothing and leaves the press on the link to the
 * caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiLink, KsUiTitle } from '@/kit/second';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing } from '@/theme';

type Props = {
  title: string;
  accessibilityLabelTitle?: string;
  /** Rendered before the title. */
  logo?: ReactNode;
  /** Shows the "more" link. Pass false while there are no items. */
  linkVisibility?: boolean;
  /**
   * The text of the link. On its own it shows nothing, since linkVisibility decides whether the
   * link is rendered.
   */
  titleLink?: string;
  accessibilityLabelLink?: string;
  onPressMore?: () => void;
  children?: ReactNode;
  testID?: string;
};

/** A titled section with a few teasers. */
export function TeaserSection({ title, logo, linkVisibility, titleLink, children, ...props }: Props) {
  // The section, its title and its link share this id.
  const id = tID('teaser-section', props);
  return (
    <View style={styles.section} {...id}>
      <View style={styles.header}>
        {logo}
        <View style={styles.title}>
          <KsUiTitle variant="h4" accessibilityLabel={props.accessibilityLabelTitle} {...id}>
            {title}
          </KsUiTitle>
        </View>
      </View>
      {children}
      {linkVisibility && (
        <View style={styles.more}>
          <KsUiLink
            accessibilityRole="button"
            accessibilityLabel={props.accessibilityLabelLink}
            modBold
            modTextDecoration={false}
            onPress={props.onPressMore}
            {...id}
          >
            {titleLink}
          </KsUiLink>
        </View>
      )}
    </View>
  );
}

/**
 * Shrinking lets a long title wrap beside the logo instead of running out of the row.
 */
const styles = StyleSheet.create({
  section: { padding: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-white'] },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing['ks-spacing-xsmall'] },
  title: { flexShrink: 1 },
  more: { alignItems: 'flex-end' },
});
