import { useLayoutEffect } from 'react';
import { Modal as NativeModal, type ModalProps } from 'react-native';

import { useValue } from '../observable';
import { close, forget, hasClosed, hasOpened, open, takesTurns } from './turns';
import { useWindow, WindowContent } from './window';

function ModalInTurn({ visible = true, onShow, onDismiss, onRequestClose, children, ...props }: ModalProps) {
  const window = useWindow(() => onRequestClose?.(null!));
  const isVisible = useValue(window.isVisible);

  useLayoutEffect(() => (visible ? open(window) : close(window)), [window, visible]);
  useLayoutEffect(() => () => forget(window), [window]);

  return (
    <NativeModal
      {...props}
      visible={isVisible}
      onRequestClose={onRequestClose}
      onShow={(event) => {
        hasOpened(window);
        void onShow?.(event);
      }}
      onDismiss={() => {
        hasClosed(window);
        onDismiss?.();
      }}
    >
      <WindowContent window={window}>{children}</WindowContent>
    </NativeModal>
  );
}

/** React Native's modal. On an iPhone, it opens and closes in its turn. */
export const Modal = takesTurns ? ModalInTurn : NativeModal;
