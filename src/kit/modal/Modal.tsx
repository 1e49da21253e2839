import { type ReactNode, useState } from 'react';
import { Platform } from 'react-native';

import { tID } from '@/shared/testId';

import { ModalWindow } from './ModalWindow';
import { Sheet, type SheetPosition } from './Sheet';
import { useLeaving } from './useLeaving';
import { usePresence } from './usePresence';

export type ModalProps = {
  isVisible?: boolean;
  /** Called when the citizen closes the modal or leaves its screen. It stays open until `isVisible` is false. */
  onBackPress?: () => void;
  /** Called after the closing animation. */
  onModalHide?: () => void;
  /** Default: "Sluiten". An empty string hides the link. */
  closeLabel?: string;
  closeAccessibilityLabel?: string;
  /** A bottom sheet, a centred card, or a bottom sheet that can be swiped away. */
  position?: SheetPosition;
  accessibilityLabel?: string;
  children?: ReactNode;
  testID?: string;
};

/** A sheet or card over a backdrop. */
export function Modal(props: ModalProps) {
  // Most modals are never opened: until then they shouldn't slow down their screen's first render.
  const [wasOpened, setWasOpened] = useState(false);
  if (props.isVisible && !wasOpened) setWasOpened(true);
  return wasOpened && <OpenedModal {...props} />;
}

function OpenedModal({ isVisible = false, position = 'bottom', ...props }: ModalProps) {
  const { onBackPress, onModalHide, accessibilityLabel, testID } = props;
  const { isPresent, shown } = usePresence({
    isVisible,
    duration: position === 'center' ? 100 : 300,
    onHidden: () => {
      // The other platforms fire `onDismiss` themselves, once another modal can open.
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
