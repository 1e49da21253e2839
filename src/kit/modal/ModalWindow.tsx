import { type ModalProps, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ToastsInWindow } from '@/kit/toast/ToastHost';
import { Modal } from '@/platform/windows';

import { FreeFocus } from './FreeFocus';

type Props = ModalProps & {
  /** False during the closing animation. */
  isInUse: boolean;
  /** Keeps all toasts at the top, clear of content at the bottom. */
  toastEdge?: 'top';
  hidesToasts?: boolean;
  /** Called by the back button, Escape and the screen reader's escape gesture. */
  onRequestClose?: () => void;
};

/**
 * The window of every modal, above the whole app; it also works outside a screen. It traps the keyboard and screen
 * reader focus and restores it on close. Toasts show above its content.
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
          {isInUse ? <ToastsInWindow edge={toastEdge} isHidden={hidesToasts} /> : <FreeFocus />}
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
