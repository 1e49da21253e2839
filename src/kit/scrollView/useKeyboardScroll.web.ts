import { type RefObject, useEffect } from 'react';
import type { ViewInstance } from 'react-native';

/**
 * The keyboard scrolls the focused element. A text-only page has no focusable child, so it becomes focusable itself.
 */
export function useKeyboardScroll(page: RefObject<ViewInstance | null>) {
  useEffect(() => {
    const scroller = (page.current as unknown as HTMLElement).lastElementChild as HTMLElement;
    const hasControl = scroller.querySelector('a, button, input, select, textarea, [tabindex="0"]');
    if (hasControl) scroller.removeAttribute('tabindex');
    else scroller.setAttribute('tabindex', '0');
  });
}
