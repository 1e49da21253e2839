import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';

import type { Locator } from 'playwright-core';

import { startApp } from './harness.ts';
import { button, opened, press, shown, text } from './helpers.ts';

/** As quick as a finger; `locator.tap` waits in between. */
async function doubleTap(control: Locator) {
  await control.tap({ trial: true });
  const { x, y, width, height } = (await control.boundingBox())!;
  const tap = () => control.page().touchscreen.tap(x + width / 2, y + height / 2);
  const first = tap();
  await wait(120);
  await Promise.all([first, tap()]);
  // Time for a wrong press to show.
  await wait(300);
}

type Case = {
  start?: Parameters<typeof startApp>[0];
  /** The buttons that lead to the control. */
  path: string[];
  control: string;
  /** Shows after one tap, and no longer after a second one. */
  result: string;
  /** How many links open outside the app. */
  opens?: number;
};

const cases: Record<string, Case> = {
  'it does not answer the page that opens': {
    start: { isOnboarded: false },
    path: ['Overslaan'],
    control: 'Keuze bevestigen',
    result: 'Niet toestaan',
  },
  'it does not go back once more': {
    path: ['Melding doen', 'Afval en netheid'],
    control: 'Terug',
    result: 'Afval en netheid',
  },
  'it does not call the contact that opens': {
    path: ['Contact'],
    control: 'Gemeentehuis',
    result: 'Openingsuren',
  },
  'it does not close the sheet that opens': {
    path: ['Melding doen', 'Iets anders'],
    control: "Foto's toevoegen",
    result: 'Fotobibliotheek',
  },
  'it does not press what the sheet was covering': {
    path: ['Afspraak maken', 'Selecteer een onderwerp', 'Identiteitskaart aanvragen'],
    control: 'Onderwerp bevestigen',
    result: 'Stap 1 van 6',
  },
  'it does not open a link again': {
    start: { isOnboarded: false, tenant: 'lindemeer' },
    path: ['Overslaan', 'Keuze bevestigen'],
    control: 'privacybeleid',
    result: 'Niet toestaan',
    opens: 1,
  },
};

for (const [name, { start, path, control, result, opens = 0 }] of Object.entries(cases)) {
  test(`the second half of a double tap does nothing: ${name}`, async () => {
    const page = await startApp(start);
    await press(page, ...path);
    await doubleTap(text(page, control).last());
    assert.ok(await shown(page, result).isVisible());
    assert.equal((await opened(page)).length, opens);
  });
}

test('a counter counts every tap, however quick', async () => {
  const page = await startApp();
  await press(page, 'Afspraak maken', 'Selecteer een onderwerp', 'Identiteitskaart aanvragen');
  await press(page, 'Onderwerp bevestigen');
  await doubleTap(button(page, 'Verhoog met 1 persoon'));
  await button(page, 'Identiteitskaart aanvragen, 3 personen').waitFor();
});
