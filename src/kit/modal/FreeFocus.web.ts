import { useLayoutEffect } from 'react';

const hideFromModal = (event: FocusEvent) => event.stopPropagation();

/** In a browser, a modal takes back every focus until it has gone. This stops it while it is closing. */
export function FreeFocus() {
  useLayoutEffect(() => {
    // The window hears the event before the modal, which listens to the document.
    addEventListener('focus', hideFromModal, true);
    return () => removeEventListener('focus', hideFromModal, true);
  }, []);
  return null;
}
