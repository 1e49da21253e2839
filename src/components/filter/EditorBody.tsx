import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KsUiContainer } from '@/kit/core';
import { KsUiDivider } from '@/kit/second';
import { spacing } from '@/theme';

const margin = spacing['ks-spacing-small'];

type Props = { intro?: ReactNode; children: ReactNode; button: ReactNode };

/** The body of a full-screen editor: scrolling sections and a fixed button. */
export function EditorBody({ intro, children, button }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <ScrollView style={styles.scroll} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <KsUiContainer>
          {!!intro && <View style={styles.intro}>{intro}</View>}
          <View style={styles.clip}>
            <View style={styles.sections}>{children}</View>
          </View>
        </KsUiContainer>
      </ScrollView>
      <KsUiDivider />
      <KsUiContainer style={{ padding: margin, paddingBottom: Math.max(bottom, margin) }}>
        {button}
      </KsUiContainer>
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  intro: { paddingTop: margin, paddingHorizontal: margin },
  // Every section has a top border. Clipping the first leaves dividers only between sections, whichever are rendered.
  clip: { overflow: 'hidden', paddingHorizontal: margin },
  sections: { marginTop: -1 },
});
