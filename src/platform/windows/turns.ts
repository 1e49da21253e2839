import { Platform } from 'react-native';

import { createSignal, createValue, type Value } from '../observable';

/**
 * iOS opens a window only from the topmost one, closes only the topmost, and does neither while another one opens or
 * closes. Anything else it ignores without an error, and an ignored window takes every touch. So on an iPhone, windows
 * take turns.
 */
export const takesTurns = Platform.OS === 'ios';

export type Window = {
  /** The window that it is rendered in. */
  parent?: Window;
  /** The `InTopWindow` that it is rendered in. */
  guest?: string;
  /** What React Native is told to show. */
  isVisible: Value<boolean>;
};

/** How long a window takes that doesn't report its end, and how long to wait for the report of one that does. */
const MOVING_TIME = 700;
const PATIENCE = 3000;

/** The topmost last. A window counts from when it starts to open until it starts to close. */
export const openWindows = createValue<Window[]>([]);
const isOpen = (window: Window) => openWindows.get().includes(window);
const topmost = () => openWindows.get().at(-1);
const add = (window: Window) => openWindows.set([...openWindows.get(), window]);
const remove = (window: Window) => openWindows.set(openWindows.get().filter((other) => other !== window));

type Turn = { mayStart: () => boolean; start: () => void; isClosing?: boolean };

/** In order, by the window or other object whose turn it will be. */
const waiting = new Map<object, Turn>();
let current: object | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Runs while a screen comes or goes with its window. That can't wait for a turn, so nothing but closing goes on. */
let screenTimer: ReturnType<typeof setTimeout> | undefined;

function startNext() {
  const next =
    !current && [...waiting].find(([, turn]) => (turn.isClosing || !screenTimer) && turn.mayStart());
  if (!next) return;
  const [owner, { start }] = next;
  waiting.delete(owner);
  current = owner;
  start();
}

function awaitTurn(owner: object, turn: Turn) {
  waiting.set(owner, turn);
  startNext();
}

function endTurn(owner: object) {
  if (owner !== current) return;
  clearTimeout(timer);
  current = undefined;
  startNext();
}

function waitForScreen() {
  clearTimeout(screenTimer);
  screenTimer = setTimeout(() => {
    screenTimer = undefined;
    startNext();
  }, MOVING_TIME);
}

/** For a screen that iOS opens as a window. */
export function openScreen(window: Window) {
  add(window);
  waitForScreen();
}

/** Opens the window as soon as iOS can. Call `hasOpened` when it has. */
export function open(window: Window) {
  waiting.delete(window);
  if (isOpen(window)) return;
  awaitTurn(window, {
    mayStart: () => topmost() === window.parent,
    start() {
      add(window);
      window.isVisible.set(true);
      timer = setTimeout(() => {
        // Another screen covers its own. React Native opens it when the citizen comes back there.
        remove(window);
        endTurn(window);
      }, PATIENCE);
    },
  });
}

export function hasOpened(window: Window) {
  if (!isOpen(window)) add(window);
  endTurn(window);
}

/** Closes the window as soon as iOS can. Call `hasClosed` when it has. */
export function close(window: Window, patience = PATIENCE) {
  waiting.delete(window);
  if (!isOpen(window)) return window.isVisible.set(false);
  awaitTurn(window, {
    isClosing: true,
    mayStart: () => topmost() === window,
    start() {
      remove(window);
      window.isVisible.set(false);
      timer = setTimeout(() => endTurn(window), patience);
    },
  });
}

export const hasClosed = endTurn;

/** For a window whose component has gone: it closes by itself and reports nothing. */
export function forget(window: Window) {
  if (window === current) {
    clearTimeout(timer);
    timer = setTimeout(() => endTurn(window), MOVING_TIME);
  }
  close(window, MOVING_TIME);
}

/** The window of the system that covers the app. */
let cover: object | undefined;

/** Opens a window of the system, such as a picker. `show` must settle when the citizen is done with it. */
export async function inSystemWindow<Answer>(show: () => Promise<Answer>): Promise<Answer> {
  if (!takesTurns) return show();
  const picker = {};
  await new Promise<void>((start) => awaitTurn(picker, { mayStart: () => true, start }));
  timer = setTimeout(() => (cover = picker), MOVING_TIME);
  try {
    return await show();
  } finally {
    // The answer comes before the window has closed, and can be used meanwhile.
    setTimeout(() => endTurn(picker), MOVING_TIME);
  }
}

/**
 * Call this when the app is touched, which is possible only once the cover has gone. Its answer can come much later,
 * for example when a photo must be downloaded first.
 */
export const noteTouch = takesTurns ? () => void (cover && endTurn(cover)) : undefined;

/** Does something that takes no time while no window opens or closes. */
function doInTurn(act: () => void, mayStart: () => boolean) {
  const event = {};
  awaitTurn(event, {
    mayStart,
    start() {
      try {
        act();
      } finally {
        endTurn(event);
      }
    },
  });
}

/** Asks a window to close. */
export const closeRequests = createSignal<Window>();

/**
 * Runs an event from outside, such as a link, that replaces screens or restarts the app. Their windows then close at
 * once. iOS can do that with one window, but not with one below another, so all are asked to close first.
 */
export function closeWindowsThen(act: () => void) {
  if (!takesTurns) return act();
  for (const window of openWindows.get()) {
    doInTurn(
      () => closeRequests.send(window),
      () => topmost() === window || !isOpen(window),
    );
  }
  doInTurn(
    () => {
      // React removes its screen, and the window with it, a little later.
      if (topmost()) waitForScreen();
      act();
    },
    () => openWindows.get().length < 2,
  );
}

/** For tests, which share this state. */
export function resetTurns() {
  clearTimeout(timer);
  clearTimeout(screenTimer);
  screenTimer = undefined;
  waiting.clear();
  current = undefined;
  openWindows.set([]);
}
