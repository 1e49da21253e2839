import type { KeyboardEvent } from 'react';

/**
 * react-native-web handles keys only for buttons. This adds Enter for links, and Space for checkboxes, radios, switches
 * and tabs.
 */
export const pressByKey = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const control = event.currentTarget;
    const wantedKey = control.getAttribute('role') === 'link' ? 'Enter' : ' ';
    if (event.target !== control || event.key !== wantedKey || control.tagName === 'BUTTON') return;
    event.preventDefault();
    if (!event.repeat) control.click();
  },
};
