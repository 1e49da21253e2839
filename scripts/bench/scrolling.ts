import { blankPage, type Phone, slowDown } from './phone.ts';
import type { Result } from './result.ts';

const minFrameRate = 55;
/** How many times its first number of DOM nodes the list may reach. Without recycling it would be about 50. */
const maxGrowth = 3;
const pixelsPerSecond = 2000;

/** Runs in the page: scrolls the list that holds `row` from top to bottom. */
async function scrollThrough(row: Element, speed: number) {
  let list = row;
  while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
  const nodesNow = () => list.querySelectorAll('*').length;
  const nextFrame = () => new Promise<number>(requestAnimationFrame);

  const firstNodes = nodesNow();
  let mostNodes = firstNodes;
  let frames = 0;
  let seconds = 0;
  const startedAt = await nextFrame();
  while (seconds * speed < list.scrollHeight) {
    list.scrollTop = seconds * speed;
    seconds = ((await nextFrame()) - startedAt) / 1000;
    if (++frames % 30 === 0) mostNodes = Math.max(mostNodes, nodesNow());
  }
  list.scrollTop = list.scrollHeight;
  return { frameRate: frames / seconds, firstNodes, mostNodes };
}

/** Uses the gallery's list of 1,000 rows. */
export async function measureScrolling(phone: Phone): Promise<Result[]> {
  const page = await blankPage(phone);
  await page.goto(`${phone.url}/gallery#list`);
  const row = page.getByText('Markt 1, 2300 Korvaal').first();
  await row.waitFor();
  await page.waitForTimeout(1000);
  await slowDown(page);
  const { frameRate, firstNodes, mostNodes } = await row.evaluate(scrollThrough, pixelsPerSecond);
  // The frame rate means nothing unless the list really rendered its rows up to the last.
  await page.getByText('1000 van Korvaal').waitFor();
  await page.close();
  return [
    {
      what: 'scrolling 1,000 rows',
      budget: `at least ${minFrameRate} frames/s`,
      measured: `${frameRate.toFixed(1)} frames/s`,
      isMet: frameRate >= minFrameRate,
    },
    {
      what: 'DOM nodes of that list',
      budget: `${maxGrowth} x those at its top`,
      measured: `${mostNodes} at most, ${firstNodes} at its top`,
      isMet: mostNodes <= maxGrowth * firstNodes,
    },
  ];
}
