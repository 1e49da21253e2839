import type { KeyboardEvent } from 'react';

/** The library presses buttons by key. This does the same for links (Enter) and for boxes, radios, switches and tabs (space). */
export const pressByKey = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const control = event.currentTarget;
    const wantedKey = control.getAttribute('role') === 'link' ? 'Enter' : ' ';
    if (event.target !== control || event.key !== wantedKey || control.tagName === 'BUTTON') return;
    event.preventDefault();
    if (!event.repeat) control.click();
  },
};
