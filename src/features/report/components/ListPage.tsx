import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { KsUiContainer } from '@/components';
import { colorsRaw, spacing } from '@/theme';

type Props = { header?: ReactNode; children: ReactNode; footer?: ReactNode };

/** A white page whose content scrolls between a header and a footer. */
export function ListPage({ header, children, footer }: Props) {
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      {header}
      <ScrollView bounces={false}>
        <KsUiContainer style={styles.content}>{children}</KsUiContainer>
      </ScrollView>
      {footer}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorsRaw['ks-white'] },
  content: { paddingHorizontal: spacing['ks-spacing-small'] },
});
