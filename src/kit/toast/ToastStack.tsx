import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

import { spacing } from '@/theme';

import { Sliding } from './Sliding';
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
          <Sliding key={toast.id} edge={edge}>
            {renderToast({ ...toast, onHide: () => hide(toast.id) })}
          </Sliding>
        ))}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

// The cards' shadows extend upwards, and the list would clip them.
const shadowMargin = spacing['ks-spacing-normal'];

const styles = StyleSheet.create({
  region: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  atBottom: { justifyContent: 'flex-end' },
  list: { flexGrow: 0, marginTop: -shadowMargin },
  cards: { paddingTop: shadowMargin },
});
