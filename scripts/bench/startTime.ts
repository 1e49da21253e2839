import { blankPage, type Phone, slowDown, startIn } from './phone.ts';
import { median, ms, type Result } from './result.ts';

const maxRatio = 2.1;

async function timeStart(phone: Phone) {
  const page = await blankPage(phone);
  await slowDown(page);
  const time = await startIn(page, phone);
  await page.close();
  return time;
}

/** Starts both apps in turn and compares them within each round, so that other load on the machine cancels out. */
export async function measureStartTime(app: Phone, empty: Phone, roundCount: number): Promise<Result> {
  const rounds = [];
  for (let round = 0; round <= roundCount; round++) {
    rounds.push({ app: await timeStart(app), empty: await timeStart(empty) });
  }
  // The first round only fills the browser's caches.
  const warm = rounds.slice(1);
  const ratio = median(warm.map((round) => round.app / round.empty));
  const time = (name: 'app' | 'empty') => ms(median(warm.map((round) => round[name])));
  return {
    what: 'warm start until home is painted',
    budget: `${maxRatio} x an empty app`,
    measured: `${ratio.toFixed(2)} x (${time('app')}, empty ${time('empty')})`,
    isMet: ratio <= maxRatio,
  };
}
