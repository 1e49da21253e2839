import type { Route } from 'playwright-core';

import { blankPage, type Phone, startIn } from './phone.ts';
import type { Result } from './result.ts';

const maxRenders = 20;

/** The parts of React's tree that tell which components a commit has rendered. */
type Fiber = { tag: number; flags: number; alternate?: Fiber; child?: Fiber; sibling?: Fiber };

declare global {
  interface Window {
    renderedAgain: number;
  }
}

/** Runs in the page. React reports every commit to the DevTools hook, in production builds too. */
function countRenderedAgain() {
  window.renderedAgain = 0;
  const componentTags = [0, 1, 11, 14, 15];
  const hasRendered = 1;

  function count(fiber: Fiber, previous: Fiber) {
    if (componentTags.includes(fiber.tag) && fiber.flags & hasRendered) window.renderedAgain++;
    // React reuses the children of what it has skipped.
    if (fiber.child === previous.child) return;
    for (let child = fiber.child; child; child = child.sibling) {
      if (child.alternate) count(child, child.alternate);
    }
  }
  const onCommitFiberRoot = (_id: number, { current }: { current: Fiber }) =>
    current.alternate && count(current, current.alternate);
  const hook = { supportsFiber: true, inject: () => 1, onCommitFiberRoot };
  Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
}

/** A context or hook that gives a new object each time makes all of home render again with any change. */
export async function measureRenders(phone: Phone): Promise<Result> {
  const page = await blankPage(phone);
  await page.addInitScript(countRenderedAgain);
  const flags = new Promise<Route>((resolve) => page.route('**/evaluate/flags', resolve));
  await startIn(page, phone);
  const request = await flags;
  await page.waitForTimeout(3000);
  const before = await page.evaluate(() => window.renderedAgain);
  if (!before) throw new Error('React did not report the renders of the start');
  await request.continue();
  await page.waitForTimeout(1000);
  const renders = (await page.evaluate(() => window.renderedAgain)) - before;
  await page.close();

  return {
    what: 'components rendered again with new flags',
    budget: `${maxRenders}`,
    measured: `${renders} (${before} during the start)`,
    isMet: renders > 0 && renders <= maxRenders,
  };
}
