import { blankPage, type Phone, startIn } from './phone.ts';
import type { Result } from './result.ts';

const settleTime = 5000;
const idleTime = 20_000;

declare global {
  interface Window {
    activity: { renders: number; writes: number };
  }
}

/** Runs in the page. React reports every commit to the DevTools hook, in production builds too. */
function countActivity() {
  window.activity = { renders: 0, writes: 0 };
  const hook = { supportsFiber: true, inject: () => 1, onCommitFiberRoot: () => window.activity.renders++ };
  Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
  const { setItem } = Storage.prototype;
  Storage.prototype.setItem = function (key, value) {
    window.activity.writes++;
    setItem.call(this, key, value);
  };
}

export async function measureIdle(phone: Phone): Promise<Result> {
  const page = await blankPage(phone);
  await page.addInitScript(countActivity);
  await startIn(page, phone);
  await page.waitForTimeout(settleTime);
  const before = await page.evaluate(() => window.activity);
  if (!before.renders) throw new Error('React did not report the renders of the start');
  let requests = 0;
  page.on('request', () => requests++);
  await page.waitForTimeout(idleTime);
  const after = await page.evaluate(() => window.activity);
  await page.close();

  const renders = after.renders - before.renders;
  const writes = after.writes - before.writes;
  return {
    what: `idle on home for ${idleTime / 1000} s`,
    budget: 'no render, request or write',
    measured: `${renders} renders, ${requests} requests, ${writes} writes`,
    isMet: renders + requests + writes === 0,
  };
}
