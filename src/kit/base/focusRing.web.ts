// One ring for all that can have the keyboard's focus: the one that fields have. A browser's own outline is black, is cut
// off by a parent that clips, and lies below the next row; this ring follows the focused element above the page.
import { colorsRaw } from '@/theme';

/** The border and the gap inside it. */
const WIDTH = 3 + 2;

const ring = document.createElement('div');
ring.hidden = true;
Object.assign(ring.style, {
  position: 'fixed',
  zIndex: 2 ** 31 - 1,
  boxSizing: 'border-box',
  border: `3px solid ${colorsRaw['ks-dark-sky-blue']}`,
  borderRadius: '6px',
  // Sets it apart from a dark background.
  boxShadow: `inset 0 0 0 2px ${colorsRaw['ks-white']}`,
  pointerEvents: 'none',
});
// Not in the body, whose changes keepFocus.web.ts follows.
document.documentElement.append(ring);

let frame = 0;

function follow() {
  const element = document.activeElement!;
  const { top, right, bottom, left, height } = element.getBoundingClientRect();
  // Controls that draw their own ring replace the browser's outline. An empty element only tells a screen reader where
  // to start.
  ring.hidden =
    !height || !element.matches(':focus-visible') || getComputedStyle(element).outlineStyle !== 'auto';
  if (ring.hidden) return;
  const distances = [top, innerWidth - right, innerHeight - bottom, left];
  // At the edge of the screen it stays in view.
  ring.style.inset = distances.map((distance) => `${Math.max(0, distance - WIDTH)}px`).join(' ');
  frame = requestAnimationFrame(follow);
}

function start() {
  cancelAnimationFrame(frame);
  follow();
}

addEventListener('focusin', start);
// A control that got the focus from the mouse gets a ring at the first key.
addEventListener('keydown', start);

export {};
