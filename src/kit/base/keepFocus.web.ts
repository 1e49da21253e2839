// A browser drops the focus when its element is removed, hidden or disabled: at every change of screen, page or step.
// For those who use the keyboard, this puts it on what has come in its place.

const CONTROLS = 'input, textarea, select, button, [tabindex="0"]';
const KEYS = ['Tab', 'Enter', ' ', 'Escape'];

/** The focused element and its ancestors, nearest first. A removed element no longer knows them. */
let path: HTMLElement[] = [];
/** Elements that had the focus when their screen or page went out of view, latest last. */
let covered: HTMLElement[] = [];

const isShown = (element: HTMLElement) =>
  element.getClientRects().length > 0 && !element.closest('[inert], [aria-hidden="true"]');
const isUsable = (element: HTMLElement) => isShown(element) && !element.matches(':disabled');
const firstIn = (region: HTMLElement, selector: string) =>
  [...region.querySelectorAll<HTMLElement>(selector)].find(isUsable);

function focus(element: HTMLElement, options?: FocusOptions) {
  // An explicit `tabindex` lets a script focus an element that the Tab key skips.
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus(options);
}

function restoreFocus() {
  const [lost, ...ancestors] = path;
  const { activeElement, body } = document;
  if (!lost || (activeElement !== lost && activeElement !== body) || isUsable(lost)) return;
  // Disabled. Not to a neighbour, which a repeated key would press.
  if (isShown(lost)) return focus(lost.parentElement!);

  covered = [...covered.filter((element) => element !== lost), lost].filter(({ isConnected }) => isConnected);
  for (const region of ancestors.filter(isShown)) {
    const uncovered = covered.findLast((element) => region.contains(element) && isUsable(element));
    if (uncovered) {
      covered = covered.filter((element) => element !== uncovered);
      return focus(uncovered);
    }
    const start = firstIn(region, '[role="heading"]') ?? firstIn(region, CONTROLS);
    // Scrolling would cut short a page that is still sliding in.
    if (start) return focus(start, { preventScroll: true });
  }
}

// Waits a frame, so that a component that moves the focus itself comes first.
const changes = new MutationObserver(() => requestAnimationFrame(restoreFocus));

function followKeyboard({ key }: KeyboardEvent) {
  if (!KEYS.includes(key)) return;
  const attributeFilter = ['class', 'style', 'inert', 'aria-hidden', 'disabled'];
  changes.observe(document.body, { subtree: true, childList: true, attributeFilter });
}

addEventListener('keydown', followKeyboard, true);
// A browser leaves a card of a carousel where it is when only its edge shows.
addEventListener('keyup', ({ key }) => {
  if (key === 'Tab') document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
});
addEventListener('pointerdown', () => changes.disconnect(), true);
addEventListener('focusin', (event) => {
  path = event.composedPath().filter((target) => target instanceof HTMLElement);
});

export {};
