import { type ReactNode, useLayoutEffect } from 'react';

import { forget, openScreen, takesTurns } from './turns';
import { useWindow, WindowContent } from './window';

type Props = { onRequestClose: () => void; children: ReactNode };

function ScreenInWindow({ onRequestClose, children }: Props) {
  const window = useWindow(onRequestClose);
  useLayoutEffect(() => {
    openScreen(window);
    return () => forget(window);
  }, [window]);
  return <WindowContent window={window}>{children}</WindowContent>;
}

/** Put this around a screen with the presentation "modal", which iOS opens as a window. */
export const ScreenWindow = takesTurns ? ScreenInWindow : ({ children }: Props) => children;
