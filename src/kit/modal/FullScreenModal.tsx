import type { ReactNode } from 'react';

import { tID } from '@/shared/testId';

import { ModalWindow } from './ModalWindow';
import { useLeaving } from './useLeaving';

export type FullScreenModalProps = {
  visible: boolean;
  /** Stays open when its screen loses focus. */
  blocking?: boolean;
  /**
   * Called when the citizen closes the modal or leaves its screen, not when the parent closes it. Leaving the screen
   * calls both handlers, so set the state to closed instead of toggling it.
   */
  onDismiss?: () => void;
  onRequestClose?: () => void;
  onShow?: () => void;
  /** For content that nothing may cover, such as a barcode that is being scanned. */
  hidesToasts?: boolean;
  accessibilityLabel?: string;
  children?: ReactNode;
  testID?: string;
};

/** A full-screen modal. It requests to close when its screen loses focus. */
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
