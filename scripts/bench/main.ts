// Measures the performance budgets and prints each beside its result. Exits with 1 when one is missed.
//
//   npm run bench                           everything
//   npm run bench -- start press            only these
//   npm run bench -- start --rounds 15      more rounds for a steadier start time
//   npm run bench -- modules --names        also lists the modules that run before home is painted
import { availableParallelism, loadavg } from 'node:os';
import { parseArgs } from 'node:util';

import { launchBrowser } from '../../e2e/browser.ts';
import { buildAndroid, buildApp, buildEmptyApp } from './builds.ts';
import { measureBytecode } from './bytecode.ts';
import { measureHeap, tourState } from './heap.ts';
import { measureIdle } from './idle.ts';
import { measureModules } from './modules.ts';
import { emptyPhone, slowdown, usedPhone } from './phone.ts';
import { measurePresses } from './press.ts';
import { measureRenders } from './renders.ts';
import type { Result } from './result.ts';
import { measureScrolling } from './scrolling.ts';
import { measureStartTime } from './startTime.ts';

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: { rounds: { type: 'string', default: '7' }, names: { type: 'boolean', default: false } },
});

const measurements: Record<string, () => Promise<Result | Result[]> | Result> = {
  start: async () =>
    measureStartTime(phone, await emptyPhone(browser, buildEmptyApp()), Number(options.rounds)),
  modules: () => measureModules(phone, build, options.names),
  press: () => measurePresses(phone),
  renders: () => measureRenders(phone),
  scroll: async () => measureScrolling(await usedPhone(browser, build)),
  heap: async () => measureHeap(await usedPhone(browser, build, tourState())),
  idle: () => measureIdle(phone),
  bytecode: () => measureBytecode(buildAndroid()),
};

const known = Object.keys(measurements);
const chosen = positionals.length ? positionals : known;
if (!chosen.every((name) => known.includes(name))) throw new Error(`Choose from: ${known.join(', ')}`);

const printRow = (verdict: string, what: string, budget: string, measured: string) =>
  console.log(verdict.padEnd(8) + what.padEnd(42) + budget.padEnd(30) + measured);

console.log('Building the app...');
const build = buildApp();
const browser = await launchBrowser();
const phone = await usedPhone(browser, build);

printRow('', 'what', 'budget', 'measured');
for (const name of chosen) {
  for (const { what, budget, measured, isMet } of [await measurements[name]!()].flat()) {
    printRow(isMet ? 'ok' : 'MISSED', what, budget, measured);
    if (!isMet) process.exitCode = 1;
  }
}
await browser.close();

console.log(
  `Times with the processor slowed ${slowdown} times. They need a quiet machine: ` +
    `the load was ${loadavg()[1]!.toFixed(1)} on ${availableParallelism()} cores.`,
);
