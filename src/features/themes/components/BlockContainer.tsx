/*
 * Supplies the layout parts that theme pages are built from: a spaced column, a plain white box
 * and a white box with a title. `BlockContainer` wraps its content in `WhiteBox`, so content that
 * brings its own `WhiteBox` should not be placed inside it, or the padding is applied twice.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiTitle } from '@/components';
import { tID } from '@/shared/testId';
import { colorsRaw, spacing } from '@/theme';

/** The column of a theme page, with room between its blocks. */
export const Blocks = ({ children }: { children: ReactNode }) => (
  <KsUiContainer style={styles.blocks}>{children}</KsUiContainer>
);

export const WhiteBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.menu}>{children}</View>
);

/**
 * Without a `testID`, one is derived from the title: "Jobs" gives `Jobs-block-title` as input to
 * `tID`. Such an ID changes with the title's text.
 */
type Props = { title: string; a11yLabel: string; children: ReactNode; testID?: string };

/** A white box with a title. */
export const BlockContainer = ({ title, a11yLabel, children, testID }: Props) => (
  <WhiteBox>
    <View style={styles.menuTitle}>
      <KsUiTitle
        variant="h4"
        modNoSpaceBottom
        accessibilityLabel={a11yLabel}
        testID={testID ?? tID(`${title}-block-title`).testID}
      >
        {title}
      </KsUiTitle>
    </View>
    {children}
  </WhiteBox>
);

const styles = StyleSheet.create({
  blocks: { gap: spacing['ks-spacing-small'] },
  menu: {
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingVertical: spacing['ks-spacing-normal'],
    backgroundColor: colorsRaw['ks-white'],
  },
  menuTitle: { marginBottom: spacing['ks-spacing-small'] },
});
