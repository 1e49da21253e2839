// What holds for every flow with a form. A new flow adds a line to each table.
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectErrors, requests, setTime, startApp, until } from './harness.ts';
import { button, byRole, openLink, openScreen, press, see, untilOpen, useItsme } from './helpers.ts';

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

async function expireSession(page: Page) {
  expectErrors(/refresh\.rejected/);
  await setTime(page, '2026-03-09T20:00:00+01:00');
  await page.clock.fastForward(10_000);
  await button(page, 'Meld u opnieuw aan').waitFor();
}

const newCard = { cardType: 'library', usesBarcode: true, barcode: '5412345678908', format: 'ean13' };

for (const [flow, citizen, outcome, step, params] of [
  ['a booking', 'Maria', 'is gone', 'step-five', undefined],
  ['a report', 'Anna', 'is still there', 'report-personal-details', undefined],
  ['a report', 'Maria', 'is gone', 'report-personal-details', undefined],
  ['a report below another page', 'Maria', 'is gone', 'report-personal-details', undefined],
  ['a new card', 'Maria', 'is still there', 'wallet-digital-wallet-card-editor', newCard],
] as const) {
  test(`${flow} during which Anna's session expires ${outcome} when ${citizen} signs in`, async () => {
    const page = await startApp({ citizen: 'anna', now, state: { appointment: held } });
    const name = input(page, /^(Achtern|N)aam/);
    await openScreen(page, step, params);
    await name.fill('Getrouwd');
    if (flow.endsWith('another page')) await openLink(page, 'onbekend');
    await expireSession(page);
    if (flow === 'a booking') await untilOpen(page, 'main-overview');
    await press(page, 'Meld u opnieuw aan');
    await useItsme(page, 'Aanmelden', citizen);
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    if (outcome === 'is gone') {
      await untilOpen(page, 'main-overview');
      await openScreen(page, step);
    }
    assert.equal((await name.inputValue()) === 'Getrouwd', outcome === 'is still there');
  });
}

test('a report on its summary keeps the sender through the end of the session and a new sign-in', async () => {
  const page = await startApp({
    citizen: 'anna',
    now,
    hasSingleReportCategory: true,
    reportConfiguration: { requiredRootProperties: [], requiredContactProperties: ['email'] },
  });
  await press(page, /^(Melding doen|Probleem melden)/, 'Volgende');
  await input(page, /^Email/).fill('anna@werk.example');
  await press(page, 'Volgende');
  await untilOpen(page, 'report-overview');
  await expireSession(page);
  await press(page, 'Meld u opnieuw aan');
  await useItsme(page, 'Aanmelden', 'Anna');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press(page, 'Melding versturen');
  await see(page, 'Uw melding is verstuurd');
  const { body } = requests('POST /v2/report')[0]!;
  assert.equal(body['contact[firstname]'], 'Anna');
  assert.equal(body['contact[email]'], 'anna@werk.example');
});

for (const [flow, previousStep, step, returnsFirst] of [
  ['a report', 'report-detail', 'report-personal-details', false],
  ['a road report', 'rdx-details', 'rdx-personal-details', true],
] as const) {
  test(`signing in during ${flow} fills in the contact details that are still empty, but only once`, async () => {
    const page = await startApp({ citizen: 'anna', now });
    await openScreen(page, previousStep);
    await expireSession(page);
    await openScreen(page, step);
    await input(page, /^Email/).fill('anna@werk.example');
    if (returnsFirst) await goBack(page);
    await press(page, 'Meld u opnieuw aan');
    await useItsme(page, 'Aanmelden', 'Anna');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await openScreen(page, step);
    await until(
      async () => (await input(page, /^Voornaam/).inputValue()) === 'Anna',
      'the name is filled in',
    );
    assert.equal(await input(page, /^Email/).inputValue(), 'anna@werk.example');

    const phone = input(page, /^Telefoonnummer/);
    await phone.fill('');
    await goBack(page);
    await phone.waitFor({ state: 'detached' });
    await openScreen(page, step);
    assert.equal(await phone.inputValue(), '');
  });
}
