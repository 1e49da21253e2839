import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { KsUiContainer } from '@/components';
import { colorsRaw, spacing } from '@/theme';

type Props = {
  children: ReactNode;
  footer: ReactNode;
  /** The footer stays in view. Otherwise it scrolls with the content. */
  isFooterPinned?: boolean;
};

/** The larger of the safe-area inset and the padding stays free at the bottom. */
const edges = { top: 'additive', left: 'additive', right: 'additive', bottom: 'maximum' } as const;

/** A white page without a top bar, with its buttons at the bottom. */
export function Page({ children, footer, isFooterPinned }: Props) {
  const bottom = (
    <View style={styles.footer}>
      <KsUiContainer style={styles.buttons}>{footer}</KsUiContainer>
    </View>
  );
  return (
    <SafeAreaView edges={edges} style={styles.page}>
      <ScrollView contentContainerStyle={styles.scrolled}>
        <View style={styles.content}>
          <KsUiContainer>{children}</KsUiContainer>
        </View>
        {!isFooterPinned && bottom}
      </ScrollView>
      {isFooterPinned && bottom}
    </SafeAreaView>
  );
}

const margin = spacing['ks-spacing-small'];

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: margin, backgroundColor: colorsRaw['ks-white'] },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, paddingTop: spacing['ks-spacing-medium'], paddingHorizontal: margin },
  footer: { paddingTop: margin, paddingHorizontal: margin },
  buttons: { gap: margin },
});

export const pageStyles = StyleSheet.create({ centered: { alignSelf: 'center' } });
