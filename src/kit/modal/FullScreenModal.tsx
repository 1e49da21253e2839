import type { ReactNode } from 'react';

import { tID } from '@/shared/testId';

import { ModalWindow } from './ModalWindow';
import { useLeaving } from './useLeaving';

export type FullScreenModalProps = {
  visible: boolean;
  /** Stays when the citizen leaves the screen it belongs to. */
  blocking?: boolean;
  /**
   * The citizen wants to close it, or has left its screen. The owner's own closing is not reported. Leaving the screen
   * calls both, so the owner sets its state to closed and doesn't toggle it.
   */
  onDismiss?: () => void;
  onRequestClose?: () => void;
  onShow?: () => void;
  /** For content that nothing may cover, such as a barcode that is being scanned. */
  hidesToasts?: boolean;
  /** What screen readers call it. */
  accessibilityLabel?: string;
  children?: ReactNode;
  testID?: string;
};

/** A page over the whole screen. It asks to be closed when the citizen leaves the screen it belongs to. */
export function FullScreenModal({
  visible,
  blocking = false,
  onDismiss,
  onRequestClose,
  accessibilityLabel,
  testID,
  ...props
}: FullScreenModalProps) {
  useLeaving(visible && !blocking, () => {
    onDismiss?.();
    onRequestClose?.();
  });

  return (
    <ModalWindow
      {...props}
      onRequestClose={onRequestClose ?? onDismiss}
      {...(accessibilityLabel && { 'aria-label': accessibilityLabel })}
      isInUse={visible}
      visible={visible}
      animationType="slide"
      presentationStyle="pageSheet"
      {...tID('full-screen-modal', { testID })}
    />
  );
}
