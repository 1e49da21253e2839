/*
 * Provides the common layout of the settings pages: a scrolling page with a header, and in it a
 * white panel or content between dividers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, KsUiDivider, KsUiHeader, KsUiScrollView } from '@/components';
import { colorsRaw, spacing } from '@/theme';

type Props = { title: string; titleAccessibilityLabel: string; children: ReactNode; testID?: string };

/**
 * With 'handled', a tap on a button while the keyboard is open reaches that button instead of only
 * closing the keyboard. The fixed header props follow the spread and so win over the caller's.
 */
export const SettingsPage = ({ children, ...header }: Props) => (
  <KsUiScrollView props={{ keyboardShouldPersistTaps: 'handled' }}>
    <KsUiHeader {...header} titleVariant="h1" modBackButton modColorConfig />
    {children}
  </KsUiScrollView>
);

/** White down to the end of the page. A list has no padding above its first row. */
export const Panel = ({ children, isList }: { children: ReactNode; isList?: boolean }) => (
  <View style={[styles.panel, !isList && styles.text]}>
    <KsUiContainer style={styles.content}>{children}</KsUiContainer>
  </View>
);

/**
 * The gap also separates the children from each other, not only from the dividers.
 */
export const BetweenDividers = ({ children }: { children: ReactNode }) => (
  <View style={styles.divided}>
    <KsUiDivider />
    {children}
    <KsUiDivider />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    backgroundColor: colorsRaw['ks-white'],
  },
  content: { paddingHorizontal: spacing['ks-spacing-small'] },
  text: { paddingVertical: spacing['ks-spacing-medium'] },
  divided: { marginTop: spacing['ks-spacing-medium'], gap: spacing['ks-spacing-small'] },
});
