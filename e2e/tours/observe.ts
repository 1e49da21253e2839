// What a screen shows, says and requests, read from inside the page.
import type { Page } from 'playwright-core';

export type View = {
  text: string;
  /** What a screen reader was told since `forget`, and the visible live regions. */
  announced: string;
  isLoading: boolean;
  hasCrashed: boolean;
  /** Since `forget`: "GET /bfa/news" with whether its last response was a success. */
  requests: Record<string, boolean>;
};

declare global {
  interface Window {
    observer: { view(): View; forget(ignored: string[]): void; untilQuiet(): Promise<void> };
  }
}

function install() {
  let spoken: string[] = [];
  let requests: View['requests'] = {};
  let ignored: string[] = [];
  let pending = 0;
  let changes = 0;

  Object.assign(document, { ariaNotify: (text: string) => spoken.push(text) });
  new MutationObserver(() => changes++).observe(document.body, { childList: true, subtree: true });

  const { fetch } = window;
  window.fetch = async (input, options) => {
    const { url, method } =
      input instanceof Request ? input : new Request(input, { method: options?.method });
    const { pathname } = new URL(url);
    let isSuccess = false;
    pending++;
    try {
      const response = await fetch(input, options);
      await response.clone().arrayBuffer();
      const isNonsense =
        pathname.startsWith('/bfa/') && response.headers.get('content-type')?.includes('html');
      isSuccess = response.ok && !isNonsense;
      return response;
    } finally {
      const call = `${method} ${pathname}`;
      if (/^\/(bfa|web)\//.test(pathname) && !ignored.includes(call)) requests[call] = isSuccess;
      pending--;
      changes++;
    }
  };

  const visible = (selector: string) =>
    [...document.querySelectorAll<HTMLElement>(selector)].filter((element) =>
      element.checkVisibility({ visibilityProperty: true }),
    );
  const textOf = (elements: HTMLElement[]) =>
    elements.map(({ innerText }) => innerText.replaceAll('\u00ad', '')).join('\n');

  window.observer = {
    view: () => ({
      text: textOf([document.body]),
      announced: [...spoken, textOf(visible('[role=alert], [aria-live]'))].join('\n'),
      isLoading: visible('[aria-busy=true]').length > 0,
      hasCrashed: visible('[data-testid=error-boundary]').length > 0,
      requests,
    }),
    forget(calls) {
      ignored = calls;
      spoken = [];
      requests = {};
    },
    // Counts frames instead of time, so that a slow machine waits longer.
    async untilQuiet() {
      for (let frame = 0, quietFrames = 0; quietFrames < 5 && frame < 600; frame++) {
        const before = changes;
        await new Promise(requestAnimationFrame);
        quietFrames = pending === 0 && changes === before ? quietFrames + 1 : 0;
      }
    },
  };
}

export const observe = (page: Page) => page.evaluate(install);

/** Starts the records anew, from now on without the ignored calls. */
export const forget = (page: Page, ignored: string[] = []) =>
  page.evaluate((calls) => window.observer.forget(calls), ignored);

/** The view, once no request is pending and nothing is being rendered. */
export const quietView = (page: Page) =>
  page.evaluate(() => window.observer.untilQuiet().then(window.observer.view));
