import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import { Modal as NativeModal, type ModalProps } from 'react-native';

import { createValue, useValue } from '../observable';
import {
  close,
  closeRequests,
  forget,
  hasClosed,
  hasOpened,
  MOVING_TIME,
  open,
  openWindows,
  takesTurns,
  type Window,
} from './turns';

export { closeWindowsThen, inSystemWindow, noteTouch } from './turns';

const WindowContext = createContext<Window | undefined>(undefined);
const GuestContext = createContext<string | undefined>(undefined);

function useWindow(onRequestClose: () => void) {
  const parent = useContext(WindowContext);
  const guest = useContext(GuestContext);
  const [window] = useState((): Window => ({ parent, guest, isVisible: createValue(false) }));
  const requestClose = useEffectEvent(onRequestClose);
  useEffect(() => closeRequests.subscribe((asked) => asked === window && requestClose()), [window]);
  return window;
}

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
        onShow?.(event);
      }}
      onDismiss={() => {
        hasClosed(window);
        onDismiss?.();
      }}
    >
      <WindowContext value={window}>
        {children}
        <Guests host={window} />
      </WindowContext>
    </NativeModal>
  );
}

/** React Native's modal. On an iPhone, it opens and closes in its turn. */
export const Modal = takesTurns ? ModalInTurn : NativeModal;

type ScreenProps = { onRequestClose: () => void; children: ReactNode };

function ScreenInWindow({ onRequestClose, children }: ScreenProps) {
  const window = useWindow(onRequestClose);
  useLayoutEffect(() => {
    open(window);
    const timer = setTimeout(() => hasOpened(window), MOVING_TIME);
    return () => {
      clearTimeout(timer);
      forget(window);
    };
  }, [window]);
  return (
    <WindowContext value={window}>
      {children}
      <Guests host={window} />
    </WindowContext>
  );
}

/** Put this around a screen with the presentation "modal", which iOS opens as a window. */
export const ScreenWindow = takesTurns ? ScreenInWindow : ({ children }: ScreenProps) => children;

/** What is rendered in another window than its own, by the id of its `InTopWindow`. */
const guests = createValue<Record<string, { host: Window; children: ReactNode } | undefined>>({});

const Guests = ({ host }: { host: Window }) =>
  Object.entries(useValue(guests)).map(
    ([id, guest]) =>
      guest?.host === host && (
        <GuestContext key={id} value={id}>
          {guest.children}
        </GuestContext>
      ),
  );

type GuestProps = { isOpen: boolean; children: ReactNode };

function GuestOfTopWindow({ isOpen, children }: GuestProps) {
  const id = useId();
  const home = useContext(WindowContext);
  const windows = useValue(openWindows);
  // Chosen when it opens: children that move start over.
  const [{ wasOpen, host }, setPlace] = useState({ wasOpen: false, host: home });
  if (isOpen !== wasOpen) {
    // Its own window can be open still, while it closes.
    const topmost = windows.findLast(({ guest }) => guest !== id);
    setPlace({ wasOpen: isOpen, host: isOpen ? topmost : host });
  }
  const isAway = !!host && host !== home && windows.includes(host);

  useLayoutEffect(() => {
    if (!isAway) return;
    guests.set({ ...guests.get(), [id]: { host, children } });
    return () => guests.set({ ...guests.get(), [id]: undefined });
  }, [isAway, host, id, children]);

  return !isAway && <GuestContext value={id}>{children}</GuestContext>;
}

/**
 * Put this around a modal that can open while another window is open, such as a gate. iOS opens a window only from the
 * topmost one, so the modal is rendered there. `isOpen` tells when it opens.
 */
export const InTopWindow = takesTurns ? GuestOfTopWindow : ({ children }: GuestProps) => children;
