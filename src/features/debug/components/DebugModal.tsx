/*
 * Gives the debug modals a common frame: a full-screen modal with a title, a text link to close it
 * and scrolling content. `visible` is fixed, so the parent shows the modal by mounting it and has
 * to unmount it in `onClose`, which serves both the link and the system's close request.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  HeaderLink,
  KsUiContainer,
  KsUiKeyboardScrollView,
  KsUiModalFullScreen,
  KsUiModalHeader,
} from '@/components';
import { Text } from '@/platform/text';
import { colorsRaw, spacing, textStyles } from '@/theme';

export type ModalProps = { onClose: () => void };

type Props = ModalProps & { title: string; closeLabel: string; children: ReactNode };

export function DebugModal({ title, closeLabel, onClose, children }: Props) {
  // Added as padding inside the scrolling content, so the last control can scroll clear of the
  // system's bar at the bottom.
  const { bottom } = useSafeAreaInsets();
  return (
    <KsUiModalFullScreen visible onRequestClose={onClose} accessibilityLabel={title}>
      <KsUiModalHeader
        headerLeftSize="ks-col--6-12"
        titleSize="ks-col--2-12"
        headerLeft={<Text style={textStyles.paragraph}>{title}</Text>}
        headerRight={<HeaderLink label={closeLabel} onPress={onClose} />}
      />
      <KsUiKeyboardScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom }]}>
        <KsUiContainer style={styles.content}>{children}</KsUiContainer>
      </KsUiKeyboardScrollView>
    </KsUiModalFullScreen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorsRaw['ks-white'] },
  content: { padding: spacing['ks-spacing-normal'], gap: spacing['ks-spacing-small'] },
});
