import { Modal, type ModalProps, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ToastsInWindow } from '@/kit/toast/ToastHost';

type Props = ModalProps & {
  /** False while it leaves the view. */
  isInUse: boolean;
  /** Keeps all toasts at the top, clear of content at the bottom. */
  toastEdge?: 'top';
  hidesToasts?: boolean;
  /** Asked by the back button, Escape and the screen reader's gesture for "away". */
  onRequestClose?: () => void;
};

/**
 * A window above the whole app, for every modal. It needs no screen around it. Focus and screen readers stay inside
 * and find back; toasts show above its content.
 */
export function ModalWindow({ isInUse, toastEdge, hidesToasts, onRequestClose, children, ...props }: Props) {
  const requestClose = () => {
    if (isInUse) onRequestClose?.();
  };
  return (
    <Modal
      aria-label="Dialoogvenster"
      supportedOrientations={orientations}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={requestClose}
      {...props}
    >
      <GestureHandlerRootView
        accessibilityViewIsModal
        onAccessibilityEscape={requestClose}
        style={styles.window}
      >
        <SafeAreaProvider>
          {children}
          {isInUse && <ToastsInWindow edge={toastEdge} isHidden={hidesToasts} />}
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Modal>
  );
}

const orientations: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];

const styles = StyleSheet.create({ window: { flex: 1 } });
