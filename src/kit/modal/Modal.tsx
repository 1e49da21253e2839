import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { tID } from '@/shared/testId';

import { ModalWindow } from './ModalWindow';
import { Sheet, type SheetPosition } from './Sheet';
import { useLeaving } from './useLeaving';
import { usePresence } from './usePresence';

export type ModalProps = {
  isVisible?: boolean;
  /** The citizen wants to close it, or has left its screen. The modal stays until `isVisible` is false. */
  onBackPress?: () => void;
  /** It has left the view. */
  onModalHide?: () => void;
  /** "Sluiten", unless given; an empty text leaves the link out. */
  closeLabel?: string;
  closeAccessibilityLabel?: string;
  /** At the bottom edge, as a card in the centre, or at the bottom edge and to be swiped away. */
  position?: SheetPosition;
  /** What screen readers call it. */
  accessibilityLabel?: string;
  children?: ReactNode;
  testID?: string;
};

/** Content over the screen, before a backdrop. */
export function Modal({ isVisible = false, position = 'bottom', ...props }: ModalProps) {
  const { onBackPress, onModalHide, accessibilityLabel, testID } = props;
  const { isPresent, shown } = usePresence({
    isVisible,
    duration: position === 'center' ? 100 : 300,
    onHidden: () => {
      // The others report it themselves, once a next modal can open.
      if (Platform.OS === 'android') onModalHide?.();
    },
  });
  useLeaving(isVisible, () => onBackPress?.());
  const id = tID('modal', { testID });
  return (
    <ModalWindow
      transparent
      visible={isPresent}
      isInUse={isVisible}
      toastEdge={position === 'center' ? undefined : 'top'}
      onRequestClose={onBackPress}
      onDismiss={onModalHide}
      {...(accessibilityLabel && { 'aria-label': accessibilityLabel })}
      {...id}
    >
      <Sheet
        position={position}
        shown={shown}
        onClose={() => isVisible && onBackPress?.()}
        closeLabel={props.closeLabel}
        closeAccessibilityLabel={props.closeAccessibilityLabel}
        {...id}
      >
        {props.children}
      </Sheet>
    </ModalWindow>
  );
}
