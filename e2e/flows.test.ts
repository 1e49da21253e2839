// What holds for every flow with a form. A new flow adds a line to each table.
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { startApp } from './harness.ts';
import { byRole, openScreen } from './helpers.ts';

const now = '2026-03-09T08:00:00+01:00';

/** An appointment that an earlier run left unfinished. */
const held = {
  products: [{ productId: '18', productDesc: 'Rijbewijs afhalen' }],
  location: { locationID: '1', locationDesc: 'Gemeentehuis' },
  date: '2026-03-10',
  timeslot: '2026-03-10T09:00:00+01:00',
};

/** Of several screens with this input, the one in view. */
const input = (page: Page, name: RegExp) => byRole(page, 'textbox', name).last();
const goBack = (page: Page) => page.evaluate(() => window.appNavigation.goBack());

test('one step back and forth keeps what was typed', async () => {
  const page = await startApp({ now, state: { appointment: held } });
  for (const [step, label] of [
    ['step-five', /^E-mailadres/],
    ['report-detail', /^Beschrijving/],
    ['report-personal-details', /^Email/],
    ['rdx-details', /^Beschrijving/],
    ['rdx-personal-details', /^Email/],
  ] as const) {
    await openScreen(page, step);
    await input(page, label).fill('anna@');
    if (step === 'rdx-details') await byRole(page, 'checkbox', 'Fietsers').tap();
    await goBack(page);
    await input(page, label).waitFor({ state: 'detached' });
    await openScreen(page, step);
    assert.equal(await input(page, label).inputValue(), 'anna@', step);
    if (step === 'rdx-details') assert.ok(await byRole(page, 'checkbox', 'Fietsers').isChecked());
  }
});
