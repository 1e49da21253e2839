import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useEffectEvent } from 'react';

import { tID } from '@/shared/testId';

import { ModalWindow } from './ModalWindow';

export type FullScreenModalProps = {
  visible: boolean;
  /** Stays when the citizen leaves the screen it belongs to. */
  blocking?: boolean;
  /** Both may be called for one closing, so the owner sets its state to closed and doesn't toggle it. */
  onDismiss?: () => void;
  onRequestClose?: () => void;
  onShow?: () => void;
  /** What screen readers call it. */
  accessibilityLabel?: string;
  children?: ReactNode;
  testID?: string;
};

/** A page over the whole screen. It asks to be closed when the citizen leaves the screen it belongs to. */
export function FullScreenModal({
  visible,
  blocking = false,
  accessibilityLabel,
  testID,
  ...props
}: FullScreenModalProps) {
  const screen = useContext(NavigationContext);
  const leave = useEffectEvent(() => {
    props.onDismiss?.();
    props.onRequestClose?.();
  });
  useEffect(() => {
    if (visible && !blocking) return screen?.addListener('blur', () => leave());
  }, [visible, blocking, screen]);

  return (
    <ModalWindow
      {...props}
      {...(accessibilityLabel && { 'aria-label': accessibilityLabel })}
      isInUse={visible}
      visible={visible}
      animationType="slide"
      presentationStyle="pageSheet"
      {...tID('full-screen-modal', { testID })}
    />
  );
}
