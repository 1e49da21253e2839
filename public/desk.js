// Shows the app at phone size in a desktop window, and turns mouse drags into swipes.
const frame = document.querySelector('iframe');

document.querySelector('button').onclick = () => document.body.classList.toggle('landscape');

// Exposes the simulated phone in this page's console too.
Object.defineProperty(window, 'phone', { get: () => frame.contentWindow.phone });

const DRAG_START = 12;
const PAGE_TURN = 40;

function horizontalScroller(element) {
  if (!element) return undefined;
  const scrolls = /auto|scroll/.test(getComputedStyle(element).overflowX);
  return scrolls && element.scrollWidth > element.clientWidth
    ? element
    : horizontalScroller(element.parentElement);
}

/** Animates to the next page in the direction of the drag, then restores the browser's scroll snapping. */
function snapToPage(row, startLeft, distance) {
  const pageWidth = row.firstElementChild.firstElementChild.offsetWidth;
  const turn = Math.abs(distance) > PAGE_TURN ? Math.sign(distance) : 0;
  // React Native Web replaces the `scrollTo` of its scroll views.
  row.scrollBy({
    left: (Math.round(startLeft / pageWidth) + turn) * pageWidth - row.scrollLeft,
    behavior: 'smooth',
  });
  row.addEventListener('scrollend', () => (row.style.scrollSnapType = ''), { once: true });
}

/** A sideways drag scrolls the row under the mouse, if there is one, and is never a click. */
function followDrag(app, start) {
  const row = horizontalScroller(start.target);
  const startLeft = row?.scrollLeft;
  const snaps =
    row && (row.style.scrollSnapType === 'none' || getComputedStyle(row).scrollSnapType !== 'none');
  const drag = new AbortController();
  const options = { capture: true, signal: drag.signal };
  let isDragging = false;

  const move = ({ clientX }) => {
    isDragging ||= Math.abs(start.clientX - clientX) > DRAG_START;
    if (!isDragging || !row) return;
    if (snaps) row.style.scrollSnapType = 'none';
    row.scrollLeft = startLeft + start.clientX - clientX;
  };
  const release = ({ clientX }) => {
    if (isDragging && snaps) snapToPage(row, startLeft, start.clientX - clientX);
    app.removeEventListener('pointermove', move, true);
    // The click comes right after the release.
    setTimeout(() => drag.abort());
  };
  const swallowClick = (click) => {
    if (!isDragging) return;
    click.preventDefault();
    click.stopPropagation();
  };
  app.addEventListener('pointermove', move, options);
  app.addEventListener('pointerup', release, options);
  app.addEventListener('click', swallowClick, options);
}

function attachTo(app) {
  const style = app.document.createElement('style');
  style.textContent = '* { scrollbar-width: none } body { -webkit-user-select: none; user-select: none }';
  app.document.head.append(style);
  app.addEventListener('dragstart', (event) => event.preventDefault());

  const press = (event) => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    // Selecting text in an input is no swipe.
    if (event.target.closest('input, textarea')) return event.stopPropagation();
    followDrag(app, event);
  };
  app.addEventListener('pointerdown', press, true);
}

frame.addEventListener('load', () => attachTo(frame.contentWindow));
frame.src = '/';
