import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, KeyboardAvoidingView, Platform, ScrollView, StyleSheet } from 'react-native';
import Animated, { FadeOut, LinearTransition, SlideInDown, SlideInUp } from 'react-native-reanimated';

import { spacing } from '@/theme';

import type { Toast } from './toastService';

export type RenderToast = (toast: Toast & { onHide: () => void }) => ReactNode;

type Props = {
  edge: 'top' | 'bottom';
  offsets: { top: number; bottom: number };
  toasts: Toast[];
  hide: (id: string) => void;
  renderToast: RenderToast;
};

/** The toasts at one edge of the screen. They scroll when large text needs more than the screen. */
export function ToastStack({ edge, offsets, toasts, hide, renderToast }: Props) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      aria-live="polite"
      // Android announces what changes in a live region, so that must exist before its first toast.
      collapsable={false}
      style={[styles.region, offsets, edge === 'bottom' && styles.atBottom]}
    >
      <ScrollView
        style={styles.list}
        contentContainerStyle={toasts.length > 0 && styles.cards}
        keyboardShouldPersistTaps="handled"
      >
        {toasts.map((toast) => (
          <TimedToast key={toast.id} toast={toast} hide={hide}>
            {renderToast({ ...toast, onHide: () => hide(toast.id) })}
          </TimedToast>
        ))}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

type TimedToastProps = Pick<Props, 'hide'> & { toast: Toast; children: ReactNode };

function TimedToast({ toast, hide, children }: TimedToastProps) {
  useEffect(() => {
    const { id, duration = 4000 } = toast;
    if (!duration) return;
    const timer = setTimeout(() => hide(id), duration);
    return () => clearTimeout(timer);
  }, [toast, hide]);

  useEffect(() => {
    // The live region serves the others.
    if (Platform.OS !== 'ios') return;
    const text = [toast.message, toast.subMessage].filter(Boolean).join(' ');
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [toast]);

  const slideIn = toast.placement === 'top' ? SlideInUp : SlideInDown;
  return (
    <Animated.View entering={slideIn.duration(250)} exiting={FadeOut.duration(150)} layout={LinearTransition}>
      {children}
    </Animated.View>
  );
}

// The cards throw their shadow upwards, and the list would cut it off.
const shadowRoom = spacing['ks-spacing-normal'];

const styles = StyleSheet.create({
  region: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  atBottom: { justifyContent: 'flex-end' },
  list: { flexGrow: 0, marginTop: -shadowRoom },
  cards: { paddingTop: shadowRoom },
});
