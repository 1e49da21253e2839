import { blankPage, type Phone, slowDown, startIn } from './phone.ts';
import { median, ms, type Result } from './result.ts';

const maxTime = 250;
const rounds = 3;

/** Buttons on home. Each is pressed in a fresh run, so its screen's modules have yet to be evaluated. */
const buttons = ['Afvalkalender', 'Mobiliteit', 'Brievenbus', 'Contact', 'Profiel'];

declare global {
  interface Window {
    pressTime: Promise<number>;
  }
}

/** Runs in the page. The navigator reports a new state after it has committed the new screen. */
function timeNextPress() {
  let releasedAt = 0;
  addEventListener('pointerup', (event) => (releasedAt = event.timeStamp), { capture: true, once: true });
  window.pressTime = new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error('The press opened no screen')), 60_000);
    window.appNavigation.addListener('state', () => {
      if (releasedAt) resolve(window.nextPaint().then((paintedAt) => paintedAt - releasedAt));
    });
  });
}

async function timePress(phone: Phone, name: string) {
  const page = await blankPage(phone);
  await startIn(page, phone);
  await page.waitForTimeout(1000);
  await slowDown(page);
  await page.evaluate(timeNextPress);
  await page.getByRole('button', { name }).filter({ visible: true }).first().tap();
  const time = await page.evaluate(() => window.pressTime);
  await page.close();
  return time;
}

export async function measurePresses(phone: Phone): Promise<Result> {
  let slowest = { name: '', time: 0 };
  for (const name of buttons) {
    const times = [];
    for (let round = 0; round < rounds; round++) times.push(await timePress(phone, name));
    if (median(times) > slowest.time) slowest = { name, time: median(times) };
  }
  return {
    what: 'press until the next screen is painted',
    budget: ms(maxTime),
    measured: `${ms(slowest.time)} (${slowest.name}, the slowest of ${buttons.length})`,
    isMet: slowest.time <= maxTime,
  };
}
