import type { Page } from 'playwright-core';

import { changeSettings } from '../../local-backend/settings.ts';
import { blankPage, type Phone, slowDown, startIn } from './phone.ts';
import type { Result } from './result.ts';

const rows = 1000;
const minFrameRate = 55;
/** How many times its first number of DOM nodes a list may reach. Without recycling it would be about 50. */
const maxGrowth = 3;
const pixelsPerSecond = 2000;

/** `firstRow` is a text in one of the first rows. News and events load 24 rows at a time while they scroll. */
const lists = [
  { name: 'inbox', route: 'inbox', firstRow: 'Nieuw document' },
  { name: 'news', route: 'news-overview', firstRow: 'Nieuwe fietssnelweg' },
  { name: 'events', route: 'events-overview', firstRow: 'Avondconcert' },
];

/** Runs in the page: scrolls the list that holds `row` from top to bottom. */
async function scrollThrough(row: Element, { speed, lastRow }: { speed: number; lastRow: string }) {
  let list = row;
  while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
  const nodesNow = () => list.querySelectorAll('*').length;
  const nextFrame = () => new Promise<number>(requestAnimationFrame);

  const firstNodes = nodesNow();
  let maxNodes = firstNodes;
  let frames = 0;
  let seconds = 0;
  const startedAt = await nextFrame();
  // The position follows the clock, so after a slow frame or a late page the list has to catch up.
  while (seconds * speed < list.scrollHeight || !list.textContent.includes(lastRow)) {
    if (seconds * speed > 2 * list.scrollHeight + 10_000)
      throw new Error('The list never showed its last row');
    list.scrollTop = seconds * speed;
    seconds = ((await nextFrame()) - startedAt) / 1000;
    if (++frames % 30 === 0) maxNodes = Math.max(maxNodes, nodesNow());
  }
  return { frameRate: frames / seconds, firstNodes, maxNodes };
}

async function measureList(page: Page, { name, route, firstRow }: (typeof lists)[number]) {
  await page.evaluate((route) => window.appNavigation.navigate(route), route);
  await page.waitForTimeout(2000);
  // Home stays in the DOM below the list, with some of the same texts.
  const row = page.getByText(firstRow).filter({ visible: true }).last();
  await slowDown(page);
  const { frameRate, firstNodes, maxNodes } = await row.evaluate(scrollThrough, {
    speed: pixelsPerSecond,
    // The local backend numbers the rows that it adds to its samples.
    lastRow: `(${rows})`,
  });
  return [
    {
      what: `scrolling 1,000 rows of ${name}`,
      budget: `at least ${minFrameRate} frames/s`,
      measured: `${frameRate.toFixed(1)} frames/s`,
      isMet: frameRate >= minFrameRate,
    },
    {
      what: 'DOM nodes of that list',
      budget: `${maxGrowth} x those at its top`,
      measured: `${maxNodes} at most, ${firstNodes} at its top`,
      isMet: maxNodes <= maxGrowth * firstNodes,
    },
  ];
}

/** Needs a phone of its own: the long lists stay in its request cache. */
export async function measureScrolling(phone: Phone): Promise<Result[]> {
  changeSettings({ inboxSize: rows, newsSize: rows, eventsSize: rows });
  const results = [];
  for (const list of lists) {
    const page = await blankPage(phone);
    await startIn(page, phone);
    results.push(...(await measureList(page, list)));
    await page.close();
  }
  changeSettings({ inboxSize: null, newsSize: null, eventsSize: null });
  return results;
}
