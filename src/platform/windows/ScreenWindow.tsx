import { type ReactNode, useLayoutEffect } from 'react';

import { forget, hasOpened, MOVING_TIME, open, takesTurns } from './turns';
import { useWindow, WindowContent } from './window';

type Props = { onRequestClose: () => void; children: ReactNode };

function ScreenInWindow({ onRequestClose, children }: Props) {
  const window = useWindow(onRequestClose);
  useLayoutEffect(() => {
    open(window);
    const timer = setTimeout(() => hasOpened(window), MOVING_TIME);
    return () => {
      clearTimeout(timer);
      forget(window);
    };
  }, [window]);
  return <WindowContent window={window}>{children}</WindowContent>;
}

/** Put this around a screen with the presentation "modal", which iOS opens as a window. */
export const ScreenWindow = takesTurns ? ScreenInWindow : ({ children }: Props) => children;
