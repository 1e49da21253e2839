import { type ReactNode, useContext, useId, useLayoutEffect, useState } from 'react';

import { useValue } from '../observable';
import { openWindows, takesTurns } from './turns';
import { GuestContext, guests, WindowContext } from './window';

type Props = { isOpen: boolean; children: ReactNode };

function GuestOfTopWindow({ isOpen, children }: Props) {
  const id = useId();
  const home = useContext(WindowContext);
  const windows = useValue(openWindows);
  // Chosen when it opens: children that move start over.
  const [{ wasOpen, host }, setPlace] = useState({ wasOpen: false, host: home });
  if (isOpen !== wasOpen) {
    // While its own window still closes, it can open again there.
    const stays = !isOpen || windows.some(({ guest }) => guest === id);
    setPlace({ wasOpen: isOpen, host: stays ? host : windows.at(-1) });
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
export const InTopWindow = takesTurns ? GuestOfTopWindow : ({ children }: Props) => children;
