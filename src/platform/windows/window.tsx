import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';

import { createValue, useValue } from '../observable';
import { closeRequests, type Window } from './turns';

/** The window that a component is rendered in. */
export const WindowContext = createContext<Window | undefined>(undefined);
/** The id of the `InTopWindow` around a component. */
export const GuestContext = createContext<string | undefined>(undefined);

/** What is rendered in another window than its own, by the id of its `InTopWindow`. */
export const guests = createValue<Record<string, { host: Window; children: ReactNode } | undefined>>({});

export function useWindow(onRequestClose: () => void) {
  const parent = useContext(WindowContext);
  const guest = useContext(GuestContext);
  const [window] = useState((): Window => ({ parent, guest, isVisible: createValue(false) }));
  const requestClose = useEffectEvent(onRequestClose);
  useEffect(() => closeRequests.subscribe((asked) => asked === window && requestClose()), [window]);
  return window;
}

export const WindowContent = ({ window, children }: { window: Window; children: ReactNode }) => (
  <WindowContext value={window}>
    {children}
    {Object.entries(useValue(guests)).map(
      ([id, guest]) =>
        guest?.host === window && (
          <GuestContext key={id} value={id}>
            {guest.children}
          </GuestContext>
        ),
    )}
  </WindowContext>
);
