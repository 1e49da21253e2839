// The tours themselves: what is done at each stop, and what counts as a fault.
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors } from '../harness.ts';
import { stopAt, toursOf, type TourStop } from '../screenTable.ts';
import { bySetup, navigateTo, openStop, type Start, startFor, untilOpen } from '../tour.ts';
import { forget, observe, quietView, type View } from './observe.ts';

const failureText = /iets mis|fout opgetreden|mislukt|niet gelukt|tijdelijk probleem|geen internet|offline/i;
const emptyText =
  /\bgeen\b.*\b(gevonden|resultaten|beschikbaar|berichten)\b|\b(hebt|heeft|zijn) (\w+ )?geen\b/i;
const retryLabel = /^(probeer opnieuw|opnieuw proberen|herlaad)/i;

const only = new RegExp(process.env.SCREENS ?? '');
const patience = 30_000;

/** Returns the fault that it finds. */
type Rule = (view: View) => string | false | null | undefined;

const noCrash: Rule = ({ hasCrashed }) => hasCrashed && 'reaches an error boundary';
const noLoader: Rule = ({ isLoading }) => isLoading && 'keeps loading';
const noFailure: Rule = ({ text }) => failureText.test(text) && 'shows a failure';
const showsFailure: Rule = ({ text }) => !failureText.test(text) && 'shows no failure';
const announcesFailure: Rule = ({ announced }) => !failureText.test(announced) && 'announces no failure';
const notEmpty: Rule = ({ text }) => emptyText.test(text) && `says "${emptyText.exec(text)![0]}"`;

const failedIn = ({ requests }: View) => Object.keys(requests).filter((call) => !requests[call]);
const allLoaded: Rule = (view) => failedIn(view).length > 0 && `has not loaded ${failedIn(view).join(', ')}`;

/** Two screens are about a failure themselves. */
const healthy = ({ screen }: TourStop) => [
  noCrash,
  noLoader,
  ...(['offline', 'unauthorized'].includes(screen) ? [] : [noFailure]),
];
const reportsFailure = [showsFailure, announcesFailure, notEmpty];

/** Waits for a view that breaks none of the rules. */
async function expectView(page: Page, rules: Rule[], when = '') {
  const deadline = Date.now() + patience;
  for (;;) {
    const view = await quietView(page);
    const faults = rules.flatMap((rule) => rule(view) || []);
    if (faults.length === 0) return view;
    const seen = JSON.stringify({ text: view.text.slice(0, 300), failed: failedIn(view) });
    assert.ok(Date.now() < deadline, `${when}${faults.join(', ')} ${seen}`);
  }
}

/** One test per stack. It goes on after a fault, to report all of them at once. */
function tour(title: string, start: Start, visit: (page: Page, stop: TourStop) => Promise<unknown>) {
  for (const { stack, stops } of toursOf(start.tenant ?? 'korvaal')) {
    const chosen = stops.filter(({ screen }) => only.test(screen));
    if (chosen.length === 0) continue;
    test(`${stack}: ${title}`, async () => {
      const faults: string[] = [];
      for (const group of bySetup(chosen)) {
        const page = await startFor(group[0]!, start);
        await observe(page);
        for (const stop of group) {
          await visit(page, stop).catch((error: Error) => faults.push(`${stop.screen}: ${error.message}`));
        }
        await page.context().close();
      }
      assert.ok(faults.length === 0, faults.join('\n'));
    });
  }
}

/** Leaves only a screen that loads nothing, so that all that is seen next belongs to the stop. */
async function park(page: Page, stop: TourStop) {
  const { navigators, screen } = stopAt(
    stop.navigators[0] === 'onboarding' ? 'collect-user-data' : 'profile-biometrics',
  );
  const [name, ...inner] = [...navigators, screen];
  const params = inner.reduceRight<object | undefined>((params, screen) => ({ screen, params }), undefined);
  await page.evaluate((route) => window.appNavigation.resetRoot({ routes: [route] }), { name, params });
  await untilOpen(page, screen);
}

export function tourEdition(tenant: Start['tenant']) {
  tour(`every screen of ${tenant} shows its data and is accessible`, { tenant }, async (page, stop) => {
    await park(page, stop);
    await openStop(page, stop);
    // A web page has its heading inside its frame.
    await page.getByRole('heading').or(page.locator('iframe')).filter({ visible: true }).first().waitFor();
    await expectView(page, healthy(stop));
    await expectAccessible(page);
  });
}

export function tourSignedOut() {
  tour(
    'every screen opens for a visitor who isn’t signed in',
    { citizen: undefined, hasAddress: false },
    async (page, stop) => {
      expectErrors(/\b401\b/);
      await park(page, stop);
      await forget(page);
      await navigateTo(page, stop);
      const view = await expectView(page, [noCrash, noLoader]);
      if (failedIn(view).length > 0 && !stop.worksWithoutData)
        await expectView(page, [showsFailure, notEmpty]);
    },
  );
}

type Outage = {
  title: string;
  begin(page: Page): unknown;
  end(page: Page): unknown;
  /** What the browser logs about it. */
  errors?: RegExp;
  /** The app can tell that it is over, so the citizen doesn't have to do anything. */
  recoversByItself?: boolean;
};

/** Presses the screen's retry buttons, which must have an effect. For what they don't load, opens it again. */
async function retry(page: Page, stop: TourStop, failed: string[]) {
  const buttons = page.getByRole('button', { name: retryLabel }).filter({ visible: true });
  const count = await buttons.count();
  for (let pressed = 0; pressed < count && (await buttons.count()); pressed++) {
    await buttons.first().tap();
    await quietView(page);
  }
  const hasEffect: Rule = ({ requests }) => !failed.some((call) => requests[call]) && 'retries nothing';
  if (failedIn(await expectView(page, count > 0 ? [hasEffect] : [])).length === 0) return;
  await park(page, stop);
  await navigateTo(page, stop);
}

export function tourOutage({ title, begin, end, errors, recoversByItself }: Outage) {
  tour(`every screen reports and recovers from ${title}`, {}, async (page, stop) => {
    if (errors) expectErrors(errors);
    await park(page, stop);
    await forget(page);
    await page.evaluate(() => window.clearRequestCache());
    // What is requested now belongs to the app as a whole, such as the count on the inbox tab.
    await forget(page, Object.keys((await quietView(page)).requests));

    let during: View;
    await begin(page);
    try {
      await navigateTo(page, stop);
      during = await expectView(page, [noCrash, noLoader]);
      if (failedIn(during).length > 0 && !stop.worksWithoutData) {
        during = await expectView(page, [noCrash, noLoader, ...reportsFailure]);
      }
    } finally {
      await end(page);
    }

    if (!recoversByItself) {
      if (failedIn(during).length === 0) return;
      await retry(page, stop, failedIn(during));
    }
    const rules = stop.worksWithoutData ? healthy(stop) : [...healthy(stop), allLoaded];
    const after = await expectView(page, rules, 'afterwards ');

    // A screen that doesn't even try while offline shows only now that it needs data.
    if (Object.keys(after.requests).length > 0 && !stop.worksWithoutData) {
      const faults = reportsFailure.flatMap((rule) => rule(during) || []);
      assert.ok(
        faults.length === 0,
        `${faults.join(', ')} ${JSON.stringify([during.text.slice(0, 300), after.requests])}`,
      );
    }
  });
}
