// A browser drops the focus when its element is removed, hidden or disabled: at every change of screen, page or step.
// For those who use the keyboard, this puts it on what has come in its place.

const CONTROLS = 'input, textarea, select, button, [tabindex="0"]';
const HEADINGS = '[role="heading"]';
const KEYS = ['Tab', 'Enter', ' ', 'Escape'];
const MESSAGES = '[aria-live="polite"]';

/** The focused element and its ancestors, nearest first. A removed element no longer knows them. */
let path: HTMLElement[] = [];
/** Elements that had the focus when their screen or page went out of view, latest last. */
let covered: HTMLElement[] = [];
/** While a message has the focus, such as a toast: the element that had it before. */
let origin: HTMLElement | undefined;

const isShown = (element: HTMLElement) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert], [aria-hidden="true"]');
const isUsable = (element: HTMLElement) => isShown(element) && !element.matches(':disabled');
const allIn = (region: HTMLElement, selector: string) =>
  [...region.querySelectorAll<HTMLElement>(selector)].filter(isUsable);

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
  if (origin && isUsable(origin)) return focus(origin);

  covered = [...covered.filter((element) => element !== lost), lost].filter(({ isConnected }) => isConnected);
  const gone = ancestors[ancestors.findIndex(isShown) - 1];
  const oldTitle = gone?.querySelector(HEADINGS)?.textContent;
  for (const region of ancestors.filter(isShown)) {
    const uncovered = covered.findLast((element) => region.contains(element) && isUsable(element));
    if (uncovered) {
      covered = covered.filter((element) => element !== uncovered);
      return focus(uncovered);
    }
    const titles = allIn(region, HEADINGS);
    // The steps of a flow share their first title.
    const start =
      titles.find((title) => title.textContent !== oldTitle) ?? titles[0] ?? allIn(region, CONTROLS)[0];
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
addEventListener('keyup', ({ key }) => {
  const element = document.activeElement;
  if (key !== 'Tab' || !element) return;
  // A browser leaves a card of a carousel where it is when only its edge shows.
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  const { x, y, width, height } = element.getBoundingClientRect();
  const message = document.elementFromPoint(x + width / 2, y + height / 2)?.closest(MESSAGES);
  if (message && !message.contains(element)) element.scrollIntoView({ block: 'center', inline: 'nearest' });
});
addEventListener('pointerdown', () => changes.disconnect(), true);
addEventListener('focusin', (event) => {
  const isInMessage = (event.target as Element).closest(MESSAGES);
  origin = isInMessage ? (origin ?? path[0]) : undefined;
  path = event.composedPath().filter((target) => target instanceof HTMLElement);
});

export {};
