import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** Keys scroll what holds the focus. A page of nothing but text has no control to hold it, so it takes it itself. */
export function useKeyboardScroll(page: RefObject<View | null>) {
  useEffect(() => {
    const scroller = (page.current as unknown as HTMLElement).lastElementChild as HTMLElement;
    const hasControl = scroller.querySelector('a, button, input, select, textarea, [tabindex="0"]');
    if (hasControl) scroller.removeAttribute('tabindex');
    else scroller.setAttribute('tabindex', '0');
  });
}
