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
/** The nearest ancestor in which the focused element scrolls. */
let scroller: Element | null = null;

function follow() {
  const element = document.activeElement!;
  // Controls that draw their own ring replace the browser's outline.
  const hasRing = element.matches(':focus-visible') && getComputedStyle(element).outlineStyle === 'auto';
  const { top, right, bottom, left } = element.getBoundingClientRect();
  // What has scrolled out of view lies beneath a bar.
  const view = scroller?.getBoundingClientRect() ?? { top, bottom };
  const start = Math.max(top, view.top);
  const end = Math.min(bottom, view.bottom);
  // An empty element only tells a screen reader where to start.
  ring.hidden = !hasRing || start >= end;
  if (!hasRing) return;
  const distances = [start, innerWidth - right, innerHeight - end, left];
  // At the edge of the screen it stays in view.
  ring.style.inset = distances.map((distance) => `${Math.max(0, distance - WIDTH)}px`).join(' ');
  frame = requestAnimationFrame(follow);
}

const scrolls = (element: Element) => /auto|scroll/.test(getComputedStyle(element).overflowY);

function start() {
  cancelAnimationFrame(frame);
  scroller = document.activeElement!.parentElement;
  while (scroller && !scrolls(scroller)) scroller = scroller.parentElement;
  follow();
}

addEventListener('focusin', start);
// A control that got the focus from the mouse gets a ring at the first key.
addEventListener('keydown', start);

export {};
